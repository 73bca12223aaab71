import { EStatusCall } from '../calls/records';
import { sameId } from '../core/state/ids';
import { done } from '../core/state/shapes';
import { slice } from '../core/state/slice';
import * as actions from './actions';
import type { CanSend, Typing } from './actions';
import type { MessagesThread } from './records';
import type { ThreadUpdate } from './thread-update';

interface OpenConversation {
  isFetching: boolean;
  isLoadedFromStore: boolean;
  /** The chat that is before the member's eyes. */
  open?: { threadId: number; uuid: number | string };
  /** In whose chat they read far above its end. */
  farUpWith?: number | string;
  /** The last page. */
  data?: MessagesThread;
  error: string;
  newMessage?: ThreadUpdate;
  typing?: Typing & { since: number };
  /** What the member may do, by partner; as the server last said it. */
  canSend: Record<string, CanSend>;
  /** The last thing that the partner read. */
  hasSeen?: ReturnType<typeof actions.seenMessageXmppSuccess>['data'];
  seenEphemeral?: ReturnType<typeof actions.seenEphemeralMessageXmppSuccess>['data'];
}

/** Everything usual is allowed until the server has answered. */
const initialCanSend: CanSend = {
  can: true,
  forceApi: false,
  message: '',
  ephemeral: true,
  ephemeralMessage: '',
  canVirtualdate: false,
  canVirtualdateMsg: '',
  voice: true,
  voiceMessage: '',
  canReport: true,
  emailOk: true,
  canBlurAvatar: false,
  blurAvatarState: '',
  insultsWordExperimentId: '',
  audioCall: {
    can: false,
    status: EStatusCall.none,
    hide_notice: { pending: 0, accepted: 0, refused: 0, deactivated: 0, reactivated: 0 },
    request_by: 0,
    blocked_me: 0,
    blocked_partner: 0,
    partner_reactivated: false,
  },
  utcNow: 0,
  blocked_me: false,
  blocked_partner: false,
};

const initial: OpenConversation = {
  isFetching: false,
  isLoadedFromStore: false,
  error: '',
  canSend: {},
};

export const messageDetail = slice(initial)
  .on(actions.enterChat, ({ threadId, uuid }) => ({ ...done, open: { threadId, uuid } }))
  // The next chat may have been entered before this one is left.
  .on(actions.leaveChat, ({ uuid }, { open, farUpWith }) => ({
    ...(sameId(open?.uuid, uuid) && { open: undefined, isFetching: false }),
    ...(sameId(farUpWith, uuid) && { farUpWith: undefined }),
  }))
  .on(actions.noteFarUp, ({ uuid, isFarUp }) => ({ farUpWith: isFarUp ? uuid : undefined }))
  .on(actions.getMessageDetailAttempt, ({ isFetching }) => ({
    isFetching,
    isLoadedFromStore: false,
  }))
  .on(actions.getMessageDetailSuccess, ({ data }) => ({ ...done, data }))
  .on(actions.getMessageDetailError, ({ error }) => ({ error, isFetching: false }))
  .on(actions.getMessageDetailFromStore, { isLoadedFromStore: true })
  .on(actions.sendMessageXmppSuccess, ({ data }) => ({ newMessage: data }))
  .on(actions.resetXmppNewMessage, { newMessage: undefined })
  .on(actions.setCanSendMessage, ({ data, uuid }, { canSend }) => ({
    canSend: { ...canSend, [String(uuid)]: data },
  }))
  .on(actions.typingMessageXmppSuccess, ({ data }) => ({ typing: data }))
  .on(actions.seenMessageXmppSuccess, ({ data }) => ({ hasSeen: data }))
  .on(actions.seenEphemeralMessageXmppSuccess, ({ data }) => ({ seenEphemeral: data }));

/** What the member may do in the conversation with one partner. */
export const selectCanSend = (
  { messageDetail: { canSend } }: { messageDetail: OpenConversation },
  uuid: number | string | undefined,
): CanSend => canSend[String(uuid)] ?? initialCanSend;
