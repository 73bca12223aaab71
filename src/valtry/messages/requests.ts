import { isOn, toNumber } from '../helpers/received';
import { buildList } from '../core/build-list';
import { ClientConfiguration } from '../core/config';
import { ENDPOINTS } from '../core/endpoints';
import {
  fold,
  foldMessages,
  foldRetriable,
  rejectLostSession,
  rejectResponse,
  send,
  withoutEmpty,
  type Failure,
} from '../core/factory';
import type { ApiResponse } from '../core/http';
import { buildParts } from '../core/multipart';
import type { Id } from '../core/state/ids';
import { buildSimpleProfileFromJson } from '../members/records';
import {
  buildMessageDetailFromJson,
  buildMessageFromJson,
  MessageParams,
  type Message,
  type MessagesThread,
} from './records';

export interface ThreadList {
  messages: Message[];
  /** Whether the member may open conversations. */
  linkable?: boolean;
}

/** One page of conversations; the filter "unread" leaves the others out. */
export const getMessages = (query: { start?: number; filter?: string }): Promise<ThreadList> =>
  send(ENDPOINTS.MESSAGE.MESSAGES, {
    query: { start: query.start, ...withoutEmpty({ filter: query.filter }), timeStamp: Date.now() },
  })
    .then(({ CONTENT }) => ({
      messages: buildList(
        'threads',
        CONTENT.threads,
        buildMessageFromJson,
        ({ user }) => user.uuid,
      ),
      linkable: isOn(CONTENT.linkable),
    }))
    .catch(rejectResponse);

export const deleteMessages = (threads: { id: Id }[]) =>
  send(ENDPOINTS.MESSAGE.DELETE_MESSAGES, {
    about: threads.map(({ id }) => id).join(),
    query: { threads: threads.map(({ id }) => id) },
  }).catch(fold);

/** One page of a conversation, newest first; rejects when it fails. */
export const getPage = (threadId: Id, uuid: Id, params: Partial<MessageParams> = {}) =>
  send(ENDPOINTS.MESSAGE.MESSAGE_DETAIL, {
    path: { threadId, uuid },
    query: {
      answered: true,
      with_voicereply: true,
      virtualdate: !isSelvane(),
      without_fixtimezone: true,
      with_blur_photo: true,
      timeStamp: Date.now(),
      ...new MessageParams(),
      ...params,
    },
  }).then(({ CONTENT }) => readThread(CONTENT));

export const getMessageDetail = (
  ...wish: Parameters<typeof getPage>
): Promise<MessagesThread | Failure> => getPage(...wish).catch(fold);

const isSelvane = () =>
  ClientConfiguration.getInstance().getConfigs().appname?.toLowerCase() === 'selvane';

function readThread({ thread, message }: ApiResponse): MessagesThread {
  if (!thread) return { id: 0, me: null, you: null, messages: [] };
  const threadId = toNumber(thread.id);
  return {
    id: threadId,
    me: thread.ME ? buildSimpleProfileFromJson(thread.ME) : null,
    you: thread.YOU ? buildSimpleProfileFromJson(thread.YOU) : null,
    messages: buildList(
      'messages',
      message,
      (entry: object) => buildMessageDetailFromJson(entry, threadId),
      ({ id, from }) => id && from,
    ),
  };
}

/** What the member may send to another: messages, photos, voice, calls. */
export const getCanSendMessage = (uuid: Id) =>
  askCanSend(uuid).catch((failure) => {
    rejectLostSession(failure);
    return foldRetriable(failure);
  });

export const askCanSend = (uuid: Id) =>
  send(ENDPOINTS.MESSAGE.CAN_SEND, {
    path: { uuid },
    query: { checkGhost: true, timeStamp: Date.now() },
  });

/** The address of the recording. */
export const getVoiceMessage = (thread_id: Id, uuid: Id): Promise<string | Failure> =>
  send(ENDPOINTS.MESSAGE.GET_VOICE_MESSAGE, { query: { thread_id, uuid } })
    .then(({ data }) => data.url)
    .catch(fold);

export interface VoiceReport {
  id_from: Id;
  id_to: Id;
  id_thread: Id;
  voice_uuid: string;
  /** The partner is blocked, too. */
  is_block?: boolean;
}

export const reportVoiceMessage = (report: VoiceReport) =>
  buildParts(Object.entries(report))
    .then((form) => send(ENDPOINTS.REPORTS.VOICE_MESSAGE, { form }))
    .catch(fold);

/** Shows the member's unblurred photo to one partner, or hides it again. */
export const revealPhoto = (uuid: Id, state: 'on' | 'off') =>
  send(ENDPOINTS.MESSAGE.REVEAL_PHOTO, {
    path: { uuid },
    query: { timeStamp: Date.now() },
    form: { state },
  }).catch(foldMessages);
