import {
  EStatusCall,
  kindOf,
  type Message,
  type MessageKind,
  type MessageOptions,
} from '@dmrdev/valtry';
import { shorten } from '@/app/helpers/text';
import { EShowCallRequestModal } from '@/app/screens/chat/calls/call-request';

/** A super invitation that the member hasn't looked at. */
export const isWaitingSuper = ({ isSuper, isNotInteract, isRead }: Message) =>
  isSuper && isNotInteract && !isRead;

/** Nobody has written yet. A server may send empty options in place of none. */
const isNew = ({ options = {}, subject, callState }: Message) =>
  !Object.keys(options).length && !subject && !callState;

export const isUnread = ({ isRead, unreadMessage, callState }: Message) =>
  !isRead && (unreadMessage !== 0 || Boolean(callState));

export function hasCounter(thread: Message) {
  const { unreadMessage, isRead, options, callState } = thread;
  if (!(unreadMessage > 0)) return false;
  if (String(callState?.status) === 'cancelled') return true;
  return !isRead && !options?.call_status && !callState && !isNew(thread);
}

/** The server itself cuts the names that a member may not read; those are cut further. */
export const getShownName = (name = '', mayRead: boolean) =>
  mayRead || !name.includes('...') ? name : shorten(name, 5);

const AGREED: unknown[] = [
  EStatusCall.accepted,
  EShowCallRequestModal.receive_first,
  EShowCallRequestModal.receive,
];

/** Where the two stand with calls, or else how their last call went. */
export function getCallSign({ callState, options }: Message) {
  if (callState?.status === EStatusCall.pending) return 'pending';
  if (AGREED.includes(callState?.status)) return 'accepted';
  if (options?.call_status) return options.call_status === 'missed' ? 'missed' : 'ended';
  return undefined;
}

export type Preview =
  | { kind: 'new' | 'typing' | 'gif' | 'photo' }
  /** `text` is a dictionary key. */
  | { kind: 'notice'; text: string }
  | { kind: 'voice' | 'text'; text: string };

const sayText = (_: MessageOptions, subject: string): Preview => ({
  kind: 'text',
  text: subject.includes('virtuel') ? subject : toOneLine(subject),
});

const PREVIEWS: Record<MessageKind, (last: MessageOptions, subject: string) => Preview> = {
  gif: () => ({ kind: 'gif' }),
  photo: () => ({ kind: 'photo' }),
  voice: ({ voice_length = '' }) => ({ kind: 'voice', text: String(voice_length) }),
  call: ({ call_status }) => ({
    kind: 'notice',
    text: call_status === 'missed' ? 'call_missed' : 'call_ended',
  }),
  reveal: sayText,
  text: sayText,
};

/** What a row says of its conversation; the first rule that holds wins. */
export function getPreview(thread: Message, isTyping: boolean): Preview {
  const { options = {}, subject = '' } = thread;
  const isTakenBack = options.feeling === 'remove';
  // After a reaction was taken back, the message before it counts again.
  const last: MessageOptions = isTakenBack
    ? { ...options.back_options, ...options, feeling: options.back_options?.feeling }
    : options;
  const call = getCallSign(thread);

  if (isNew(thread)) return { kind: 'new' };
  if (call === 'pending') return { kind: 'notice', text: 'call_request' };
  if (call === 'accepted') return { kind: 'notice', text: 'accepted_request' };
  if (isTyping) return { kind: 'typing' };
  if (last.feeling && last.feeling !== 'remove')
    return { kind: 'notice', text: 'pseudo_react_your_message' };
  // Of a voice, the list needs no more than its length.
  const voice_uuid = last.voice_uuid ?? last.voice_length?.toString();
  return PREVIEWS[kindOf({ options: { ...last, voice_uuid } }) ?? 'text'](last, subject);
}

/** Nobody has written yet, or it says no more than these words; a long text comes cut. */
export function tellsOnly(thread: Message, words = '') {
  const { kind } = getPreview(thread, false);
  const { subject = '' } = thread;
  const isSame = subject.endsWith('...')
    ? words.startsWith(subject.slice(0, -3))
    : subject === words;
  return kind === 'new' || (kind === 'text' && Boolean(words) && isSame);
}

export const toOneLine = (text: string) => text.replace(/\r\n|\r|\n/g, ' ');
