/*
 * Turns the kind and sub-kind of a notification into what its row says: a dictionary key, and
 * flags for the smile, the quote and the photo verdict. Two rules for reports come first, then a
 * table looked up by the pair and by the kind alone. An unknown notification gives an empty
 * object, so callers must cope with any field missing.
 */
import type { Notification } from '@dmrdev/valtry';

/** What an entry says; texts are dictionary keys. */
interface Wording {
  /**
   * Left out for photo verdicts, which bring their own text.
   */
  subject?: string;
  hasSmile?: boolean;
  /** The entry's own text is quoted below. */
  isQuoting?: boolean;
  /** What the moderators made of a photo. */
  verdict?: 'accepted' | 'refused';
  /**
   * Without it the row uses its general testID.
   */
  testID?: string;
}

const quoting = (subject: string): Wording => ({ subject, isQuoting: true });

/** By "kind/sub-kind", or else by the kind alone. */
const WORDINGS = new Map<string, Wording>([
  ['smile/clap', quoting('clap_your_content')],
  ['smile/like', quoting('like_your_content')],
  ['smile/love', quoting('love_your_content')],
  ['smile', { ...quoting('send_you_a_smile'), hasSmile: true }],
  ['visit', { subject: 'saw_your_profile' }],
  ['profile_content_changed', quoting('has_changed_answer_content')],
  ['profile_photo_changed', { subject: 'has_changed_photo' }],
  ['photo/accepted', { verdict: 'accepted' }],
  ['photo/refused', { verdict: 'refused' }],
  ['photo_accepted', { verdict: 'accepted' }],
  ['photo_refused', { verdict: 'refused' }],
  ['text/accepted', { subject: 'accepted_bio_text', testID: 'notification-bio-accepted' }],
  ['text/refused', { subject: 'refused_bio_text', testID: 'notification-bio-rejected' }],
  [
    'text/profession_refused',
    {
      subject:
        'your_profession_could_not_be_validated_review_information_modify_contact_our_support',
    },
  ],
  ['report/delete_content_reporter', { subject: 'report_profile_answer_delete_by_moderate' }],
  [
    'report/delete_content_recipient',
    { subject: 'report_profile_answer_delete_content_my_account' },
  ],
  ['report/warning_recipient', { subject: 'report_warning_my_account' }],
  ['report/warning_reporter', { subject: 'report_warning_reporter' }],
  ['report_warning', { subject: 'report_warning' }],
  ['report_nothing', { subject: 'report_processed' }],
  ['report_disable', { subject: 'account_disabled' }],
  ['report_ghost', { subject: 'account_disabled' }],
  ['zendesk_notif', { subject: 'zendesk_notif' }],
]);

type Kinds = Pick<Notification, 'kind' | 'child_kind'>;

/**
 * 'smile/clap' is found as a pair. A smile without a sub-kind looks for 'smile/undefined', misses,
 * and falls back to 'smile'.
 */
export function getWording({ kind = '', child_kind }: Kinds): Wording {
  // Matches part of the sub-kind, which the exact keys of the table cannot do. The kind must be
  // exactly 'report'; 'report_disable' is a kind of its own and goes to the table.
  if (kind === 'report' && /disable|ghost/.test(child_kind))
    return { subject: 'account_disabled_for_report_notification' };
  if (kind === 'report' && child_kind.includes('nothing'))
    return { subject: 'report_processed_nothing' };
  return WORDINGS.get(`${kind}/${child_kind}`) ?? WORDINGS.get(kind) ?? {};
}
