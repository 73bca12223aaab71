import { isMember, sameId } from '../core/state/ids';
import { changeWhere } from '../core/state/lists';
import { slice } from '../core/state/slice';
import { getProfilSuccess, renewMember } from '../members/actions';
import { connectToRealTime } from '../session/actions';
import * as actions from './actions';
import {
  acceptSent,
  changePhoto,
  isReaction,
  pendingMessage,
  reactTo,
  receivedMessage,
  sentMessage,
  takeBack,
  tryReaction,
} from './chat-changes';
import { addGifImages } from './gif-images';
import { dropOlder, hearPaged, mergePage } from './merge-page';
import {
  MessageType,
  type MessageDetail,
  type MessageOptions,
  type MessagesThread,
  type PrecacheMessageDetail,
} from './records';

type Conversation = PrecacheMessageDetail;

interface ChatCacheState {
  /** What was seen of each conversation, by the partner's id. */
  precacheMessageDetail: Record<string, Conversation>;
}

const emptyCache: ChatCacheState = { precacheMessageDetail: {} };
const nowInSeconds = () => Math.floor(Date.now() / 1000);

/** Changes one conversation, if the cache holds it and `change` gives something new. */
function update(
  state: ChatCacheState,
  uuid: number | string | undefined,
  change: (held: Conversation) => Conversation,
): ChatCacheState {
  const held = state.precacheMessageDetail[String(uuid)];
  const next = held && change(held);
  return next === held ? state : put(state, uuid, next);
}

const put = (state: ChatCacheState, uuid: number | string | undefined, next: Conversation) => ({
  precacheMessageDetail: { ...state.precacheMessageDetail, [String(uuid)]: next },
});

const withMessages = (held: Conversation, messages: MessageDetail[]) =>
  messages === held.messages ? held : { ...held, messages };

const changeMessages = (
  state: ChatCacheState,
  uuid: number | string | undefined,
  matches: (message: MessageDetail) => boolean,
  change: (message: MessageDetail) => Partial<MessageDetail>,
) => update(state, uuid, (held) => withMessages(held, changeWhere(held.messages, matches, change)));

/** Without the conversation there is nothing to react to: its page will bring the reaction. */
const react = (state: ChatCacheState, uuid: number | string | undefined, options: MessageOptions) =>
  update(state, uuid, (held) => withMessages(held, reactTo(held.messages, options)));

const updateAll = (
  { precacheMessageDetail: all }: ChatCacheState,
  change: (held: Conversation) => Conversation,
): ChatCacheState => ({
  precacheMessageDetail: Object.fromEntries(
    Object.entries(all).map(([uuid, held]) => [uuid, change(held)]),
  ),
});

export const chatCache = slice(emptyCache)
  .become(actions.sendMessageAttempt, (state, { tempMessage: pending }) => {
    if (!pending?.options?.temp_uuid) return state;
    const { uuid, options, me, user } = pending;
    if (isReaction(options)) {
      return update(state, uuid, (held) => withMessages(held, tryReaction(held.messages, options)));
    }
    const held = state.precacheMessageDetail[String(uuid)];
    if (held) {
      const message = pendingMessage(pending, pending.threadId, me ?? held.me);
      return put(state, uuid, { ...held, messages: [message, ...held.messages] });
    }
    // Until the server names the thread, a number that no other conversation has.
    const id = pending.threadId || Number(uuid) + Number(me?.uuid ?? 0) + nowInSeconds();
    return put(state, uuid, {
      id,
      messages: [pendingMessage(pending, id, me)],
      me: me ?? null,
      you: user ?? null,
      numberOfNewMessage: 0,
    });
  })
  .become(actions.sendMessageSuccess, (state, { data }) =>
    isReaction(data.options)
      ? react(state, data.to, data.options)
      : update(state, data.to, (held) => {
          const message = sentMessage(data);
          const messages = acceptSent(held.messages, message);
          const you = data.user && isMember(data.to)(data.user) ? data.user : held.you;
          return { ...held, id: message.threadId || held.id, you, messages };
        }),
  )
  .become(actions.sendMessageError, (state, { uuid, temp_uuid }) =>
    update(state, uuid, (held) => (temp_uuid ? takeBack(held, temp_uuid) : held)),
  )
  .become(actions.resumeMessage, (state, { uuid }) =>
    update(state, uuid, (held) => ({ ...held, returned: held.returned?.slice(1) })),
  )

  .become(actions.sendMessageXmppSuccess, (state, { data }) => {
    const { from, toUser: me = null, options } = data;
    // The state of a call request concerns the thread list alone.
    if (!data.id) return state;
    if (options?.feeling) return react(state, from.uuid, options);
    const held = state.precacheMessageDetail[String(from.uuid)];
    const message = receivedMessage(data);
    if (!held) {
      const id = Number(data.threadId);
      return put(state, from.uuid, {
        id,
        messages: [message],
        me,
        you: from,
        numberOfNewMessage: 0,
      });
    }
    const isReveal = data.type === MessageType.RevealPhoto;
    return put(state, from.uuid, {
      ...held,
      id: held.id || Number(data.threadId),
      numberOfNewMessage: held.numberOfNewMessage + (isReveal ? 0 : 1),
      messages: [message].concat(held.messages),
    });
  })
  .become(actions.hearKnownMessage, (state, { data }) =>
    update(state, data.from.uuid, (held) => withMessages(held, hearPaged(held.messages, data))),
  )
  .become(actions.syncMessageDetailIntoStore, (state, { uuid, data, isOlder }) => {
    const held = state.precacheMessageDetail[String(uuid)];
    return put(state, uuid, {
      ...held,
      id: data.id || held?.id || 0,
      me: data.me ?? held?.me ?? null,
      you: data.you ?? held?.you ?? null,
      numberOfNewMessage: held?.numberOfNewMessage ?? 0,
      messages: dropOlder(mergePage(held?.messages ?? [], data.messages, isOlder), uuid),
    });
  })
  .become(actions.chatLoadedBack, (state, { uuid }) =>
    update(state, uuid, (held) => ({ ...held, isWhole: true })),
  )
  // What comes afterwards may be lost with a line that ends without a word.
  .become(actions.leaveChat, (state, { uuid }) =>
    update(state, uuid, (held) => ({ ...held, isWhole: false })),
  )
  .become(connectToRealTime, (state) => updateAll(state, (held) => ({ ...held, isWhole: false })))
  .become(actions.getGifsByIdSuccess, (state, { data: gifs }) =>
    updateAll(state, (held) => withMessages(held, addGifImages(held.messages, gifs))),
  )

  .become(actions.updateMessageDetailOptionsCache, (state, { uuid, options }) =>
    update(state, uuid, (held) => withMessages(held, changePhoto(held.messages, options))),
  )
  .become(actions.updateMessageDetailDataCache, (state, { uuid, data }) =>
    changeMessages(
      state,
      uuid,
      ({ options }) => Boolean(data.options?.uuid) && options?.uuid === data.options?.uuid,
      ({ options }) => ({ ...data, options: { ...options, ...data.options } }),
    ),
  )
  .become(actions.meSeenMessageSuccess, (state, { data: { to } }) =>
    changeMessages(
      state,
      to,
      ({ isRead, from }) => !isRead && sameId(from, to),
      () => ({ isRead: true }),
    ),
  )
  .become(actions.seenMessageXmppSuccess, (state, { data: { uuid } }) =>
    changeMessages(
      state,
      uuid,
      ({ isRead, from }) => !isRead && !sameId(from, uuid),
      () => ({ isRead: true }),
    ),
  )
  .become(actions.seenEphemeralMessageXmpp, (state, { uuid, ephemeralId }) =>
    changeMessages(
      state,
      uuid,
      ({ options }) => sameId(options?.ephemeral, ephemeralId),
      ({ options }) => ({ options: { ...options, read: true, read_at: nowInSeconds() } }),
    ),
  )

  .become([getProfilSuccess, renewMember], (state, { profil }) =>
    update(state, profil.uuid, (held) => ({ ...held, you: profil })),
  )
  .become(actions.clearMessageDetailDataCache, (state, { uuid }) =>
    update(state, uuid, (held) => ({ ...held, messages: [], isWhole: false })),
  )
  .become(actions.deleteMessagesSuccess, (state, { ids }) => {
    const deleted = new Set(ids?.map(({ uuid }) => String(uuid)));
    const held = Object.entries(state.precacheMessageDetail);
    const kept = held.filter(([uuid]) => !deleted.has(uuid));
    return kept.length < held.length ? { precacheMessageDetail: Object.fromEntries(kept) } : state;
  })
  .reset(actions.resetMessageDetailCache);

const CHANGES: string[] = [
  actions.updateMessageDetailOptionsCache,
  actions.updateMessageDetailDataCache,
  getProfilSuccess,
  renewMember,
].map(({ type }) => type);

/** Tells something new of a partner, or of a message that is there already. */
export const isChange = (action: { type: string; data?: { options?: MessageOptions } }) =>
  CHANGES.includes(action.type) || isReaction(action.data?.options);

/** A page from the server with what has changed since it was asked for. */
export function bringUpToDate(
  page: MessagesThread,
  uuid: number | string,
  changes: { type: string }[],
): MessagesThread {
  const asked = put(emptyCache, uuid, { ...page, numberOfNewMessage: 0 });
  const { you, messages } = changes.reduce(chatCache, asked).precacheMessageDetail[String(uuid)];
  return { ...page, you, messages };
}
