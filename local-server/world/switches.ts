/** What `/lab` and tests can turn on for one member, to bring rare screens up. */
export const memberSwitches = {
  fraud: 'The device is turned away, as if it came through a VPN',
  showUpdateApp:
    'Sign-in demands an app update: that browser stays locked until its site data is cleared',
  showRating: 'Sign-in asks for a store rating',
  shouldUpdateDevice: 'The app is asked to register its device again',
  forceResetToken: 'The app is told that a payment has changed the pass',
  forceDownloadOtherApp: 'Invites to the other brand’s app',
  mandatoryPhoto: 'A photo has to be added before going on',
  promotion: 'A one-day promotion is running',
  twoOffers: 'Only two passes are on offer, and no Elite',
  pausedSubscription: 'The subscription is paused',
  freshPause: 'A pause of the subscription can’t be ended yet',
  storeSubscription: 'The subscription was bought in the phone’s store',
  ramadanPause: 'Who cancels the subscription is offered a pause for Ramadan',
  firstInvitation: 'The next invitation counts as the first ever',
  freeInvitationsLeft: 'No free invitation was used yet',
  moderatedBio: 'A new biography waits for moderation',
  mustVerify: 'The e-mail address has to be verified first',
  mustVerifyPhone: 'A phone number has to be verified first',
  flaggedPhotos: 'The moderation flags every view-once photo that this member sends',
  forceApi: 'Messages have to go by request, not over the chat server',
  unreachable: 'Nobody may write to this member',
  comebackSuspended: 'Sign-in welcomes back from a suspended account',
  comebackDeleted: 'Sign-in welcomes back from a deleted account',
  comebackExisted: 'Sign-in welcomes back to an account that existed already',
} as const;

export type MemberSwitch = keyof typeof memberSwitches;

/** A slow or failing network, for every request. */
export class Network {
  delayMs = 0;
  /** Share of requests that fail, 0 to 1. */
  failing = 0;

  /** Waits as long as the network does, then tells whether the request got lost. */
  async fails(): Promise<boolean> {
    if (this.delayMs > 0) await new Promise((resolve) => setTimeout(resolve, this.delayMs));
    return Math.random() < this.failing;
  }
}
