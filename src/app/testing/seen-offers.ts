/** What a device has stored once it has shown the tutorial and the day's free invitations. */
export const SEEN_OFFERS = { reactionTourDisplayed: 'true', noon_free_invitatiton: '"seen"' };
