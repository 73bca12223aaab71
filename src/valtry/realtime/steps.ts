import type { Element } from '@xmpp/client';
import type { SagaIterator } from 'redux-saga';
import { put, select } from 'redux-saga/effects';

import { globalFireEvent } from '../core/events';
import type { ApplicationState } from '../vindara/root-reducer';
import type { CustomEventKeys } from '../core/state/event-names';
import { getCanSendMessage } from '../messages/chat-actions';
import { sameId } from '../core/state/ids';
import type { Utilisateur } from '../members/records';
import { typingMessageXmppSuccess } from '../messages/send-actions';
import { displayXmppNotification } from '../notifications/actions';

type Id = number | string | undefined;

export const tell = (event: keyof typeof CustomEventKeys, payload: unknown) =>
  globalFireEvent(payload, event, false);

/** Shows an event or a message above whatever screen is open. */
export function* feedBanner(body: object): SagaIterator {
  yield put(displayXmppNotification({ ...body }));
  tell('xmppNotification', body);
}

/** Members who parted with this one, or from whom this one parted. */
export const isIgnored = ({ monprofil }: ApplicationState, member: Id) =>
  Boolean(monprofil.monprofil.revertProfiles?.some((uuid) => sameId(uuid, member)));

/** What the member may do in a conversation has changed. Others are asked about when they open. */
export function* refreshRights(partner: Id): SagaIterator {
  const { messageDetail }: ApplicationState = yield select();
  if (partner && String(partner) in messageDetail.canSend) {
    yield put(getCanSendMessage(Number(partner)));
  }
}

/** Takes the full profile of a member where one is at hand, and the other side with it. */
export function completePartner({ profil, monprofil }: ApplicationState, partner: Utilisateur) {
  const [viewed, me] = [profil.profil, monprofil.monprofil];
  if (sameId(viewed.uuid, partner.uuid)) return { from: viewed, toUser: me };
  if (sameId(me.uuid, partner.uuid)) return { from: me, toUser: viewed };
  return { from: partner };
}

/** Seeing that the other one writes is part of the pass. */
export function* readTyping(
  stanza: Element,
  threadId: number | string,
  uuid_from: number,
  { sharedInfo }: ApplicationState,
): SagaIterator {
  const composing = stanza.getChild('composing');
  if (!sharedInfo.premium || (!composing && !stanza.getChild('paused'))) return;
  const isVoice = composing?.attrs.isVoice === 'true';
  yield put(typingMessageXmppSuccess({ threadId, state: Boolean(composing), uuid_from, isVoice }));
}
