import type { Element } from '@xmpp/client';
import dayjs from 'dayjs';
import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';

import { ENDPOINTS } from '../core/constants';
import { noteChange } from '../core/request-order';
import { sameId } from '../core/state/ids';
import { MAN, WOMAN } from '../helpers/sides';
import { localNow, TIME_FORMAT } from '../helpers/time';
import {
  getHighlightedInvitations,
  newHighlightedInvitation,
  receivedResults,
  renewInvitations,
  sentResults,
} from '../invitations/actions';
import { buildContactRequestFromJson } from '../invitations/records';
import { getMyProfile } from '../me/actions';
import { Utilisateur } from '../members/records';
import { addLaterThreadIntoStore, renewThreads, sendMessageXmppSuccess } from '../messages/actions';
import { notificationResults, updateStatistic } from '../notifications/actions';
import { buildNotificationFromJson } from '../notifications/records';
import type { StoredLists } from '../places/records';
import { readStoredLists } from '../places/stored-lists';
import type { ApplicationState } from '../vindara/root-reducer';
import { forgetStrangers } from './acquaintance';
import { readTime } from './build-update';
import { parseRecord } from './json';
import { findMember, isIgnored } from './speakers';
import { feedBanner, refreshRights, reportOnce, tell } from './steps';

/** Something that happened in the service, as the server publishes it. */
export interface XmppEventBody {
  type?: string;
  sub_type?: string;
  id_from?: number | string;
  id_thread?: number | string;
  profile_from?: { uuid?: number; name?: string };
  contact_request_id?: number;
  contact_message?: string;
  /** The side that sent the invitation. */
  contact_request_by?: number | string;
  requested_contact?: string;
  woman_message?: unknown;
  super?: number | string;
}

/** These also stand in the list of notifications. */
const NOTIFICATIONS = [
  ...['photo', 'virtualdate', 'smile', 'report', 'text', 'zendesk_notif'],
  ...['profile_photo_changed', 'profile_content_changed'],
];

const utcNow = () => dayjs.utc().format(TIME_FORMAT);

/** The JSON text of a published event; null for a stanza without one. */
export function findEventText(stanza: Element): string | null {
  const items = stanza.getChild('event')?.getChild('items');
  return items?.getChild('item')?.getChildText('json') ?? null;
}

/** Some events come with their quotes written out, which must not touch those of a member's text. */
export const parseEvent = (text: string) =>
  parseRecord<XmppEventBody>(text) ?? parseRecord<XmppEventBody>(text.replaceAll('&quot;', '"'));

/** `stamp`: when the server took it, if it was kept while the member was away. */
export function* readEvent(text: string, stamp?: string): SagaIterator {
  const isReplayed = stamp !== undefined;
  const event = parseEvent(text);
  if (!event) {
    const error = new Error('A published event is no JSON');
    yield* reportOnce(error, 'saga readXmpp catch JSON.parse jsonEventValue');
    return;
  }
  tell('xmppEvent', event);
  forgetStrangers();
  const state: ApplicationState = yield select();
  const { type = '', sub_type: subType } = event;
  const me = state.sharedInfo.uuid;
  const sender = Number(event.profile_from?.uuid ?? event.id_from);

  if (type === 'call_request') yield* showCallRequest(sender, subType, stamp);
  if (me && isIgnored(state, sender)) yield put(getMyProfile(Number(me)));
  if (type === 'visit' || (type === 'smile' && !subType)) return;

  const isInvitation = type === 'contact_request';
  if (isInvitation) noteChange(ENDPOINTS.DESTIN.REQUESTS_MAN.url);
  if (!isInvitation || !isReplayed) yield* feedBanner(event);
  if (isInvitation && !isReplayed) yield* showInvitation(event, state);
  // The server's list and its count hold what happened while the member was away.
  if (NOTIFICATIONS.includes(type) && !isReplayed) {
    noteChange(ENDPOINTS.USER_NOTIFICATIONS.NOTIFICATIONS.url);
    yield put(updateStatistic('notifications', true));
    const json = { ...event, isread: false, time: utcNow(), FROM: event.profile_from ?? null };
    const dataNotification = [buildNotificationFromJson(json)];
    yield put(notificationResults.success({ data: { dataNotification, newfeed: true } }));
  }
  if (type === 'refresh_thread') {
    yield* refreshRights(event.id_from);
    // Whoever lifts a block says no more than this.
    if (!state.messages.data.some(({ user }) => sameId(user.uuid, event.id_from)))
      yield put(renewThreads());
  }
}

/** The state of a call request shows in the row of that member, and changes what the chat allows. */
export function* showCallRequest(uuid: number, status = '', stamp?: string): SagaIterator {
  const state: ApplicationState = yield select();
  const record = {
    from: findMember(state, uuid) ?? new Utilisateur({ uuid }),
    update: readTime(stamp) ?? localNow(),
    isReplayed: stamp !== undefined,
    isMe: uuid === Number(state.sharedInfo.uuid),
    callState: { status },
  };
  yield put(sendMessageXmppSuccess(record, true));
  yield* refreshRights(uuid);
}

function* showInvitation(event: XmppEventBody, state: ApplicationState): SagaIterator {
  const entity = Number(state.sharedInfo.entity);
  if (!event.profile_from) {
    // Without the other member there is nothing to show but what the server has.
    yield put(renewInvitations());
    yield put(getHighlightedInvitations(entity));
    return;
  }
  const lists: StoredLists = yield call(readStoredLists);
  const invitation = buildContactRequestFromJson(invitationJson(event, entity), lists);
  const { filter, sort } = state.receivedInvitations;
  if (event.contact_request_by) {
    const data = [invitation];
    const isMine = Number(event.contact_request_by) === entity;
    const isAccepted = event.sub_type === 'accepted';
    // He may have asked long ago.
    if (isMine && !isAccepted) yield put(sentResults.success({ data, newfeed: true }));
    // A man's received list also holds his own invitations, once they are accepted.
    const isReceived = !isMine || (entity === MAN && isAccepted);
    if (isReceived && (!filter || filter === (isMine ? 'accepted' : 'requested')))
      yield put(receivedResults.success({ data, filter, sort, newfeed: true }));
  }

  const { sub_type: subType = '' } = event;
  const isHighlighted =
    (entity === MAN && ['accepted', 'receipted'].includes(subType)) ||
    (entity === WOMAN && (!filter || filter === subType));
  if (!isHighlighted) return;
  yield put(newHighlightedInvitation(invitation));
  if (entity === MAN && invitation.threadId) {
    yield put(addLaterThreadIntoStore({ ...invitation, ...threadMarks(event) }));
  }
}

function invitationJson(event: XmppEventBody, entity: number) {
  const { contact_request_by: by, sub_type: subType } = event;
  const now = utcNow();
  return {
    ...event,
    id: event.contact_request_id,
    message: event.contact_message,
    threadIsReadByRecipient: entity === MAN,
    threadIsRead: false,
    dateCreated: now,
    dateUpdated: now,
    USER: event.profile_from,
    isSuper: Boolean(Number(event.super)),
    ...((by || subType) && { initBy: Number(by) || (subType === 'accepted' ? MAN : WOMAN) }),
    ...(event.id_thread && { thread_id: Number(event.id_thread) }),
  };
}

/** How the conversation of a man's invitation looks in his list. */
function threadMarks(event: XmppEventBody) {
  const hasMessage = Boolean(event.woman_message);
  const isReceipted = event.sub_type === 'receipted';
  const isContact = event.requested_contact === 'accepted';
  return {
    threadIsRead:
      event.sub_type === 'accepted' ||
      (isContact && isReceipted && !hasMessage && !Number(event.super)),
    isNotReply: (isReceipted && !isContact) || hasMessage,
  };
}
