/** What a device has stored once it has shown its guides and the day's free invitations. */
export const SEEN_OFFERS = {
  reactionTourDisplayed: 'true',
  callGuideDisplay: 'true',
  isFilterTutorialDisplayed: 'true',
  noon_free_invitatiton: '"seen"',
};
