export interface Choice {
  /** What the server is asked for; the usual list has no name. */
  value: string;
  label: string;
  /** Above the list, where it differs from the label. */
  title?: string;
  /** Says what is chosen once the title has scrolled away. */
  caption?: string;
}

const USUAL = { value: '', title: 'invit_list_latest_people_liked_u' };

/** A man filters his list. */
export const FILTERS: readonly Choice[] = [
  { ...USUAL, label: 'all_invitations' },
  { value: 'requested', label: 'invitation_received' },
  {
    value: 'accepted',
    label: 'invitation_accepted',
    caption: 'sorted_by_invitations_you_have_accepted',
  },
];

/** A woman sorts hers. */
export const SORTS: readonly Choice[] = [
  { ...USUAL, label: 'invi_list_default' },
  { value: 'criteria-score', label: 'invitation_filters.suggested' },
  { value: 'last-online', label: 'description_7_invitation' },
  {
    value: 'distance',
    label: 'description_8_invitation',
    caption: 'sorted_by_who_is_closest_to_you',
  },
];
