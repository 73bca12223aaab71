/**
 * Names the switches that bring up rare states for one member, grouped by the moment at which they
 * take effect, and simulates a bad network. The groups are kept apart for display and merged into
 * one flat record, whose keys become the type of a switch. The texts only describe; the effects
 * are made where a switch is asked for.
 */
const atSignIn = {
  fraud: 'The sign-in is refused, as if it came through a VPN',
  showUpdateApp:
    'The app demands an update, and locks this browser out until its data is cleared (the button above)',
  showRating: 'The app asks for a rating',
  comebackSuspended: 'A welcome back after a suspended account (once)',
  comebackDeleted: 'A welcome back after a deleted account (once)',
  comebackExisted: 'A welcome back to an account that existed already (once)',
};

/**
 * `mustVerify` and `mustVerifyPhone` fill the same field of the member's own profile; with both
 * on, the phone wins.
 */
const atReload = {
  forceDownloadOtherApp: 'A page that can’t be closed sends the member to the other brand’s app',
  mandatoryPhoto: 'A member without photos has to add one (“Remove all photos” is below)',
  mustVerify: 'Before giving a heart, the member has to verify the account',
  mustVerifyPhone: 'Before giving a heart, the member has to verify a phone number',
  freeInvitationsLeft:
    'None of today’s free invitations is used; a man is told so once, after noon',
  promotion: 'A pass is offered at half price',
  twoOffers: 'Only two passes are on sale, and no Elite',
  pausedSubscription: 'The member’s pass is paused (Settings, My Account, My Subscription)',
  freshPause: 'That pause is too fresh to be ended: “Resume” says so',
  storeSubscription: 'The pass was bought in the phone’s store, and can be cancelled only there',
  ramadanPause: 'Ramadan is among the reasons to cancel the pass, and leads to a pause',
};

const atOnce = {
  firstInvitation: 'The next invitation is explained as if it were the first ever (once)',
  moderatedBio: 'A changed biography waits for moderation',
  flaggedPhotos: 'A view-once photo that the member sends is held back until they confirm it',
  unreachable: 'Nobody may write to this member: the other side sees a notice in the chat',
  forceApi:
    'In chats opened from now on, messages go by request, not over the chat server (nothing shows)',
  shouldUpdateDevice:
    'At the next renewal of its session the app registers the device again (nothing shows)',
  forceResetToken:
    'When the app next asks how the member can pay, it renews its session (nothing shows)',
};

/** What `/lab` and tests can turn on for one member to bring rare screens up, by when it acts. */
export const switchesByMoment = {
  'At the next sign-in': atSignIn,
  'Once the app is reloaded': atReload,
  'From now on': atOnce,
};

/**
 * The keys must differ across the three groups: in this merge, a later entry would silently
 * replace an earlier one of the same name.
 */
export const memberSwitches = { ...atSignIn, ...atReload, ...atOnce };

export type MemberSwitch = keyof typeof memberSwitches;

/** A slow or failing network, for every request. */
export class Network {
  delayMs = 0;
  /** Share of requests that fail, 0 to 1. */
  failing = 0;

  /** Waits as long as the network does, then tells whether the request got lost. */
  async fails(): Promise<boolean> {
    // The delay is read before the wait and `failing` after it, so a change of `failing` in the
    // meantime already counts for waiting requests.
    if (this.delayMs > 0) await new Promise((resolve) => setTimeout(resolve, this.delayMs));
    // The random number is at least 0 and below 1, so 0 loses no request, 1 loses each, and 0.25
    // about a quarter.
    return Math.random() < this.failing;
  }
}
