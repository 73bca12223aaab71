/*
 * Derives, at the level of types, what a listener receives for each event name. Two runtime tables
 * hold the names used by the workers and by the chat server, and their keys join the request keys
 * in one union. From that union two mapped types make a `Success` and a `Fail` entry for each key.
 * The success side looks its payload up in a short table of exceptions and otherwise falls back to
 * `ApiResponse`.
 */
import type { XmppChatBody } from '../../messages/chat-body';
import type { DeletedThread } from '../../messages/side-actions';
import type { ThreadPage } from '../../messages/thread-actions';
import type { MessagesThread } from '../../messages/records';
import type { XmppHeadlineData } from '../../incoming/reader';
import type { RenewedToken } from '../../session/actions';
import type { FailPayload } from '../events';
import type { ApiResponse } from '../http';
import type { RequestKey } from '../request-configs';
import { nameTable } from './action';

/** What the areas' workers call their events: `<name>Success` and `<name>Fail`. */
export const OLD_REDUX_KEYS = nameTable(
  'signin',
  'notifier',
  'profil',
  'preloadProfile',
  'profilePhotos',
  'monprofil',
  'registration',
  'updateContactRequests',
  'refusedContactRequests',
  'discovery',
  'messages',
  'messageDetail',
  'deleteMessages',
  'messageSent',
  'ephemeralPicture',
  'reportVoiceMessage',
  'updatedProfil',
  'uploadProfilPicture',
  'updateAvatar',
  'renewToken',
  'requestedContact',
  'showGallery',
  'updatedPasswd',
  'updatedReferences',
  'showMessage',
  'subscriptionModal',
  'deletedPicture',
  'deletedServiceMsg',
  'readServiceMsg',
  'updatedFirstname',
  'updatedEmailConfirm',
  'sentValidateEmail',
  'emailValidationPopup',
  'voices',
  'checkPhoneNumberVerify',
  'seenMessage',
  'verifyPhonePopup',
  'stripePayment',
  'createPaymentIntent',
  'confirmPaymentStripe',
  'contactServicePopup',
  'displayModalGetMoreInvitation',
  'checkGoogleApple',
  'oAuthVerificationPopup',
  'setDefaultProfilPicture',
  'photoReveal',
  'checkServiceClientOpen',
  'recommendUsers',
  'nearOnlineUsers',
  'aroundMeUsers',
  'reverseMatchUsers',
  'recentRegisteredUsers',
  'listProfilQuestion',
  'postProfilAnswer',
  'sendProfileReaction',
  'likeProfile',
  'visitedUserList',
  'reportProfileContent',
  'highlightInvitationModal',
  'buyBackModal',
  'buySuperInvitationModal',
  'buyBoostModal',
  'sendSuperInvitation',
  'searchScreenModal',
  'inconigtoTooltip',
  'buyIncognitoModeModal',
  'allProductions',
  'iapProduct',
  'iapSubscription',
  'batchLandingMessage',
  'postLiveless',
  'lastFreeInvitationModal',
  'receivedRevert',
  'stripePaymentProduction',
  'stripePaymentAlternativeBilling',
  'subscriptionComparisonModal',
  'appliedPromoCode',
  'currentCall',
  'localTrack',
  'remoteTrack',
  'serviceMessages',
  'canChat',
  'sendVoiceMsg',
);

/** The same for what the chat server delivers; these only ever succeed. */
export const CustomEventKeys = nameTable(
  'xmppEvent',
  'xmppSeenMessage',
  'xmppSeenPhotoMessage',
  'xmppHeadlineMessage',
  'xmppNotification',
  'xmppChatMessage',
);

/**
 * A name that occurs both among the requests and in a table counts once, since a union merges
 * equal members, so both then share one payload type.
 */
export type EventKey = RequestKey | keyof typeof OLD_REDUX_KEYS | keyof typeof CustomEventKeys;

/** What a success tells. One that isn't named here brings the server's reply. */
interface Told {
  /**
   * Nothing checks these keys against `EventKey`: a misspelt one causes no error here, and the
   * event it was meant for silently keeps `ApiResponse`.
   */
  deleteMessages: { ids: DeletedThread[] };
  messageDetail: MessagesThread;
  messages: ThreadPage;
  /**
   * The question mark adds undefined to the payload, but the event's own key in `StoreEvents`
   * stays required, so listeners have to cope with a success that brings nothing.
   */
  renewToken?: RenewedToken;
  xmppChatMessage: XmppChatBody;
  xmppHeadlineMessage?: XmppHeadlineData;
}

/** Every event by its name, with what its listeners get. */
export type StoreEvents = {
  /**
   * `messages` gives `messagesSuccess: ThreadPage`, while `signin`, which has no exception, gives
   * `signinSuccess: ApiResponse`. The `Fail` half has no exceptions at all.
   */
  [Key in EventKey as `${Key}Success`]: Key extends keyof Told ? Told[Key] : ApiResponse;
} & { [Key in EventKey as `${Key}Fail`]: FailPayload };
