import { xml, type Element } from '@xmpp/client';

import { addressOf } from '../realtime/addresses';
import type { ApplicationState } from '../vindara/root-reducer';
import type { XmppChatBody } from './chat-body';
import { isReaction } from './chat-changes';
import { selectCanSend } from './open-conversation';
import type { PendingMessage } from './thread-update';

/** The photo that this partner may see: a private one is blurred until it is known to be revealed. */
function chooseAvatar(state: ApplicationState, partner: number | string): string {
  const { canBlurAvatar, blurAvatarState } = selectCanSend(state, partner);
  const me = state.monprofil.monprofil;
  const usual = me.thumbnail || state.sharedInfo.thumbnail;
  if (canBlurAvatar && blurAvatarState === 'on') return me.thumbnailCleaned || usual;
  const mayBePrivate = !me.uuid || me.photoPrivate || (canBlurAvatar && blurAvatarState === 'off');
  return mayBePrivate ? (me.thumbnailBlurred ?? '') : usual;
}

/** Gives a function that writes a message as a chat stanza, the same one each time. */
export function chatStanzaOf(
  { uuid, body, options, parentMessage }: PendingMessage,
  state: ApplicationState,
  from: number | string,
): (threadId: number) => Element {
  const name = state.monprofil.monprofil.name || state.sharedInfo.name;
  const avatar = chooseAvatar(state, uuid);
  const datetime = new Date().toISOString();
  return (threadId) => {
    const content: XmppChatBody = {
      title: '',
      body,
      pseudo: name,
      pseudo_from: name,
      ip: 'unknown',
      type: isReaction(options) ? 'feeling' : 'message',
      deeplink: 'Discussion',
      id_thread: threadId,
      id_from: String(from),
      id_to: uuid,
      avatar,
      options,
      datetime,
      ...(parentMessage && { parent_message: parentMessage }),
    };
    return xml(
      'message',
      { type: 'chat', from: addressOf(from), to: addressOf(uuid) },
      xml('body', null, JSON.stringify(content)),
      xml('thread', null, String(threadId)),
    );
  };
}
