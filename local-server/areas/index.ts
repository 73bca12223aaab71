/*
 * Gathers the route groups of the server into one list, in which each entry is a function that
 * takes the app and the world and registers its own routes. Nothing runs here beyond building the
 * array. The areas come from several folders, and a new one has to be both imported and added to
 * the list to be part of it.
 */
import { relayArea } from '../calls/relay';
import { gifArea } from '../gifs/gifs';
import { labArea } from '../lab/lab';
import { cardServiceArea } from '../payments/card-service';
import { intentArea } from '../payments/intents';
import { promoCodeArea } from '../payments/promo-codes';
import { pictureArea } from '../pictures/routes';
import { accountArea } from './account';
import type { Area } from './area';
import { callArea } from './calls';
import { chatRightsArea } from './chat-rights';
import { discoveryArea } from './discovery';
import { emailLinkArea } from './email-links';
import { filterArea } from './filters';
import { invitationArea } from './invitations';
import { messageArea } from './messages';
import { moderationArea } from './moderation';
import { notificationArea } from './notifications';
import { offerArea } from './offers';
import { photoArea } from './photos';
import { placesArea } from './places';
import { profileArea } from './profile';
import { recoveryArea } from './recovery';
import { registrationArea } from './registration';
import { serviceArea } from './service';
import { serviceMessageArea } from './service-messages';
import { sessionArea } from './session';
import { subscriptionArea } from './subscription';
import { supportArea } from './support';
import { viewOnceArea } from './view-once';
import { voiceArea } from './voice';
import { webSiteArea } from './web-site';

/**
 * The inner arrays only group related areas for the reader. Spreading them yields one flat list in
 * the order written, sign-in and account areas first and the web site last, so code that walks the
 * list sees no groups.
 */
export const areas: Area[] = [
  ...[sessionArea, registrationArea, recoveryArea, emailLinkArea, accountArea, subscriptionArea],
  ...[profileArea, photoArea, discoveryArea, filterArea, invitationArea],
  ...[notificationArea, moderationArea, supportArea, offerArea, placesArea, serviceArea],
  ...[messageArea, chatRightsArea, viewOnceArea, voiceArea, callArea, serviceMessageArea],
  ...[intentArea, promoCodeArea, cardServiceArea],
  ...[relayArea, pictureArea, gifArea, labArea, webSiteArea],
];
