import { joinPage } from '../core/further-page';
import { isMember, sameId } from '../core/state/ids';
import { changeWhere } from '../core/state/lists';
import { done } from '../core/state/shapes';
import { slice } from '../core/state/slice';
import { localNow } from '../helpers/time';
import { getProfilSuccess, renewMember } from '../members/actions';
import { Utilisateur } from '../members/records';
import * as actions from './actions';
import { threadKey, type Message, type ServiceMessage } from './records';
import {
  applySentMessage,
  applyThreadUpdate,
  openedByInvitation,
  withPartner,
} from './thread-changes';

export interface ThreadListState {
  isFetching: boolean;
  isSyncing: boolean;
  isLoadedFromStore: boolean;
  /** The conversations as the list shows them, the latest first. */
  data: Message[];
  error: string;
  filter?: string;
  serviceMessages: ServiceMessage[];
  /** The server has sent a page, and said with it what `linkable` is. */
  isLoaded: boolean;
  /** Only then may a man without premium open a conversation. */
  linkable: boolean;
  hasMore: boolean;
  doubtedAt?: number;
}

const emptyList: ThreadListState = {
  isFetching: false,
  isSyncing: false,
  isLoadedFromStore: false,
  data: [],
  error: '',
  serviceMessages: [],
  isLoaded: false,
  linkable: true,
  hasMore: true,
};

const isThread = (threadId: number, uuid: number | string | undefined) => (thread: Message) =>
  sameId(thread.id, threadId) && isMember(uuid)(thread.user);

export const opened = { isRead: true, unreadMessage: 0, listed: undefined };

/** Lays a change of the conversations over the slice, if there is one. */
const withData = (state: ThreadListState, data: Message[]) =>
  data === state.data ? state : { ...state, data };

export const threadList = slice(emptyList)
  .on(actions.getMessagesAttempt, ({ filter }) => ({ isFetching: true, filter }))
  .on(actions.getMessagesSuccess, ({ data: page, start }, state) => {
    const { messages = [], linkable = false } = page;
    const { list: pages } = joinPage(start ? state : emptyList, messages, start, threadKey);
    return { ...done, isLoaded: true, linkable, ...pages };
  })
  .on(actions.getMessagesError, ({ error }) => ({ error, isFetching: false }))
  .on(actions.syncMessagesWithXmppAttempt, { isSyncing: true })
  .on(actions.syncMessagesWithXmpp, { isSyncing: false })
  .on(actions.loadMessagesFromStore, { isLoadedFromStore: true })
  .on(actions.updateThreadList, ({ data, linkable, hasMore }, state) => ({
    data: data ?? state.data,
    linkable: linkable ?? state.linkable,
    hasMore: hasMore || state.hasMore,
  }))

  .on(actions.syncMessagesIntoStore, ({ data: changed, premium }, { data }) => {
    const threads = new Map<string, Message>();
    for (const thread of [...changed, ...data]) {
      const key = String((premium && thread.user.uuid) || thread.id);
      if (!threads.has(key)) threads.set(key, thread);
    }
    return { data: [...threads.values()].filter(({ id }) => id !== 0) };
  })
  .become(actions.sendMessageXmppSuccess, (state, { data: update, isPremium }) =>
    withData(state, applyThreadUpdate(state.data, update, isPremium)),
  )
  .become(actions.sendMessageSuccess, (state, { data: message }) =>
    withData(state, applySentMessage(state.data, message)),
  )
  .become(actions.addLaterThreadIntoStore, (state, { item }) => {
    if (state.data.some(withPartner(item.from?.uuid))) return state;
    const data = [openedByInvitation(item), ...state.data];
    return {
      ...state,
      data: data.sort((a, b) => Number(b.update > a.update) - Number(b.update < a.update)),
    };
  })
  .become(actions.deleteMessagesSuccess, (state, { ids }) => {
    const partners = new Set(ids?.map(({ uuid }) => String(uuid)));
    const data = state.data.filter(({ user }) => !partners.has(String(user.uuid)));
    return data.length < state.data.length ? { ...state, data } : state;
  })

  .become(actions.seenMessageXmpp, (state, { threadId, uuid }) =>
    withData(
      state,
      changeWhere(state.data, isThread(threadId, uuid), () => ({
        ...opened,
        isNotInteract: false,
      })),
    ),
  )
  .become(actions.syncMessageDetailIntoStore, (state, { uuid, data, isRead }) => {
    const isLoaded = ({ user, options }: Message) =>
      isMember(uuid)(user) &&
      (!options?.uuid || data.messages.some((one) => one.options?.uuid === options.uuid));
    return isRead
      ? withData(
          state,
          changeWhere(state.data, isLoaded, () => opened),
        )
      : state;
  })
  .become([getProfilSuccess, renewMember], (state, { profil }) =>
    withData(
      state,
      changeWhere(state.data, withPartner(profil.uuid), () => ({ user: profil })),
    ),
  )
  .become(actions.updateReplyMessage, (state, { threadId, uuid, isNotReply, isUnBlock }) =>
    withData(
      state,
      threadId
        ? changeWhere(state.data, isThread(threadId, uuid), () => ({ isNotReply }))
        : changeWhere(state.data, withPartner(uuid), ({ user }) => ({
            user: new Utilisateur({ ...user, link: isUnBlock ? undefined : 'IGNORE' }),
          })),
    ),
  )

  .on(actions.getServiceMessageSuccess, ({ data }) => ({ serviceMessages: data }))
  .on(actions.readServiceMessageSuccess, ({ data: { id } }, { serviceMessages }) => ({
    serviceMessages: changeWhere(
      serviceMessages,
      (message) => sameId(message.id, id),
      () => ({ readedAt: localNow() }),
    ),
  }))
  .on(actions.deleteServiceMessageSuccess, ({ data: { id } }, { serviceMessages }) => ({
    serviceMessages: serviceMessages.filter((message) => !sameId(message.id, id)),
  }))
  .become(actions.resetMessages, ({ serviceMessages }, { threadOnly }) => ({
    ...emptyList,
    linkable: false,
    serviceMessages: threadOnly ? serviceMessages : [],
  }));
