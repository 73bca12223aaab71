/*
 * Holds the draft of one conversation and turns what the member writes, picks or records into
 * store actions. Text, GIFs, photos and voice messages go through `send`, which checks
 * verification first, passes on the answered message, then drops that answer and ends the typing
 * sign. Reactions share `compose` with text and GIFs but go round `send`, so the draft stays as it
 * is. `resume` goes the other way and puts a returned message back into the draft.
 */
import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';

import {
  changeDraft,
  followDraft,
  forgetUnsent,
  optionSendOtherDevice,
  readDraft,
  resumeMessage,
  sendMessage,
  sendMessageXmpp,
  sendVoiceMessage,
  typingMessageXmpp,
  type ApplicationState,
  type Draft,
  type GifImages,
  type MessageDetail,
  type MessageOptions,
  type ParentMessage,
  type Utilisateur,
} from '@dmrdev/valtry';
import { getFileName } from '@/app/helpers/pictures';
import { useDictionary } from '@/app/hooks/use-dictionary';
import type { Picture } from '@/platform/pictures';

import { useChat } from './chat-context';
import { fromParentMessage, toParentMessage, toReaction } from './outgoing';
import { findQuoted } from './rows/quoted';
import { selectMessages } from './use-chat-state';
import { useCheckVerify } from './use-check-verify';
import type { VoiceMessage } from './voice/use-voice-recorder';

/** What the member is writing here, the same in each tab that shows the chat. */
function useKeptDraft() {
  const { uuid, me } = useChat();
  const [draft, show] = useState(() => readDraft(me.uuid, uuid));
  // What followDraft returns is the effect's cleanup: it runs when either id changes and when the
  // chat closes.
  useEffect(() => followDraft(me.uuid, uuid, show), [me.uuid, uuid]);
  // Callers name only the fields they change: `send` gives `answered` alone, `resume` gives `body`
  // too. The result of changeDraft is shown at once.
  return [draft, (changes: Draft) => show(changeDraft(me.uuid, uuid, changes))] as const;
}

/** Sends what the member writes, with the message that they are answering. */
export function useChatMessages(onSent: () => void) {
  const store = useStore<ApplicationState>();
  const { getDico } = useDictionary();
  const { uuid, threadId, partner, me } = useChat();
  const checkVerify = useCheckVerify();
  const [draft, write] = useKeptDraft();

  function onTyping(isTyping: boolean, isVoice?: boolean) {
    store.dispatch(typingMessageXmpp(threadId, uuid, isTyping, isVoice));
  }

  /** False when the member has to be verified first: what they wrote then stays with them. */
  function send(build: (parent?: ParentMessage) => { type: string }) {
    if (!checkVerify()) return false;
    store.dispatch(build(toParentMessage(draft.answered)));
    // Drops the answer but doesn't touch the body: emptying the field is up to the caller, who has
    // `true` and `onSent` to go by.
    write({ answered: undefined });
    onTyping(false);
    onSent();
    return true;
  }

  function compose(body: string, options: MessageOptions, parent?: ParentMessage) {
    const summary = optionSendOtherDevice(partner as Utilisateur);
    const answer = parent && { parent_uuid: parent.uuid };
    // Later spreads win, so the summary for other devices overrides equal keys in the answer and
    // the options. Without a parent, `answer` is undefined and adds no key.
    return sendMessageXmpp(threadId, uuid, body, { ...options, ...answer, ...summary }, parent);
  }

  return {
    draft,
    write,
    /** A text that wasn't sent stands in the field again, with what it answered. */
    resume(returned: MessageDetail) {
      const { body, parentMessage, options } = returned;
      // The quoted message as the store holds it is preferred; the copy inside the returned
      // message serves only when that isn't found. With neither, `answered` is cleared.
      const held = findQuoted(selectMessages(store.getState(), uuid), returned);
      write({ body, answered: held ?? (parentMessage && fromParentMessage(parentMessage)) });
      forgetUnsent(options?.uuid);
      store.dispatch(resumeMessage(uuid));
    },
    onTyping,
    sendText: (text: string) => send((parent) => compose(text, {}, parent)),

    sendGif(giphy: string) {
      // Ids are compared as strings because `giphy` is one. A GIF that is no longer in the list
      // still goes out, with its id but without images.
      const gif = store.getState().gifs.data.find(({ id }) => String(id) === giphy);
      const images = gif && { giphyImages: gif.images as GifImages };
      return send((parent) => compose('', { giphy, ...images }, parent));
    },

    sendPhoto(picture: Picture, seconds: number) {
      const { uri, fileSize: size, type = '' } = picture;
      const ephemeral = { name: getFileName(picture), uri, size, type };
      const options = { ephemeral, ephemeral_delay: seconds };
      send((parent) =>
        sendMessage(threadId, uuid, '', { ...options, parent_uuid: parent?.uuid }, parent),
      );
    },

    sendVoice(voice: VoiceMessage) {
      send((parent_message) =>
        sendVoiceMessage({ ...voice, to: uuid, thread_id: threadId, parent_message }),
      );
    },

    /** Leaves an answer that is being written alone. */
    react(message: MessageDetail, feeling: string) {
      // The uuid is tested first, so a message without one never opens a verification popup.
      if (!message.options?.uuid || !checkVerify()) return;
      const options = toReaction(feeling, message, selectMessages(store.getState(), uuid)[0]);
      const notice = getDico('pseudo_react_your_message_notice', { pseudo: me.name });
      // Taking a reaction back sends an empty body; any other feeling carries the notice with the
      // member's name.
      store.dispatch(compose(options.feeling === 'remove' ? '' : notice, options));
    },
  };
}

export type Sending = ReturnType<typeof useChatMessages>;
