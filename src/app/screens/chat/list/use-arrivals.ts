import { useEffect, useEffectEvent, useRef } from 'react';
import { useSelector } from 'react-redux';

import {
  kindOf,
  type ApplicationState,
  type MessageDetail,
  type MessageKind,
  type MessageOptions,
} from '@dmrdev/valtry';
import { withColon } from '@/app/helpers/labels';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { announce } from '@/platform/announce';

import { useChat } from '../chat-context';
import { getRowKey, isOwn } from '../rows/row-rules';

/** Dictionary keys for what isn't a text. */
const CONTENTS: Record<Exclude<MessageKind, 'text'>, (options: MessageOptions) => string> = {
  gif: () => 'message_gif',
  photo: () => 'message_image',
  voice: () => 'message_vocal',
  reveal: ({ reveal_photo }) =>
    reveal_photo === 'off' ? 'pseudo_blurred_his_photo' : 'pseudo_revealed_his_photo',
  call: ({ call_status }) => (call_status === 'missed' ? 'missed_voice_call' : 'voice_call'),
};

/** After a long cut of the connection nobody wants to hear all that was missed. */
const MOST = 5;

/** A screen reader says what the partner writes while the member is in the chat. */
export function useArrivals(messages: MessageDetail[], isInSight: boolean) {
  const { getDico } = useDictionary();
  const { uuid, partner } = useChat();
  const isWhole = useSelector(
    ({ cache }: ApplicationState) => cache.precacheMessageDetail[uuid]?.isWhole,
  );
  const theirs = messages.filter((message) => !isOwn(message, uuid));
  const newest = theirs.length ? getRowKey(theirs[0], uuid) : undefined;
  const last = useRef({ newest, isFollowed: false });

  function say(message: MessageDetail) {
    const kind = kindOf(message);
    if (!kind) return;
    const { body, options = {} } = message;
    const text =
      kind === 'text' ? body : getDico(CONTENTS[kind](options), { pseudo: partner.name });
    announce(`${withColon(partner.name ?? '')} ${text}`);
  }

  const follow = useEffectEvent(() => {
    const { isFollowed } = last.current;
    const known = theirs.findIndex((one) => getRowKey(one, uuid) === last.current.newest);
    const later = theirs.slice(0, known < 0 ? MOST : Math.min(known, MOST));
    // At its opening a chat also loads what was written before.
    if (isInSight)
      later
        .filter(({ serverId }) => isFollowed || !serverId)
        .reverse()
        .forEach(say);
    last.current = { newest, isFollowed: isInSight && Boolean(isFollowed || isWhole) };
  });
  useEffect(() => follow(), [isInSight, isWhole, newest]);
}
