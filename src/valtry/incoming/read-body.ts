import { asFlag, asId, asListOf, asOneOf, asRecordOf, asText } from '../helpers/checks';
import type { XmppChatBody } from '../messages/chat-body';
import { readOptions, readParent } from '../messages/message-options';
import type { CallSignal } from '../messages/thread-update';

const asTrack = asRecordOf<{ sessionId: string; trackId: string }>({
  sessionId: asText,
  trackId: asText,
});

const asSignal = asRecordOf<CallSignal>({
  action: asOneOf(
    ...(['new', 'add_track', 'accept', 'accept_response'] as const),
    ...(['deny', 'cancel', 'end', 'force_end'] as const),
  ),
  id: asText,
  uuid: asText,
  by: asId,
  date: asText,
  identify: asText,
  objects: asListOf(asTrack),
});

function readSignal(value: unknown): CallSignal | undefined {
  const signal = asSignal(value);
  return signal?.action && { ...signal, action: signal.action };
}

/** The one place where the types of a chat body are checked; what isn't named here is left out. */
export const readChatBody = asRecordOf<XmppChatBody>({
  type: asText,
  sub_type: asText,
  title: asText,
  body: asText,
  pseudo_from: asText,
  deeplink: asText,
  id_thread: asId,
  id_from: asId,
  id_to: asId,
  options: readOptions,
  datetime: asText,
  time: asText,
  parent_message: readParent,
  super: asId,
  premium_to: asText,
  call: readSignal,
  flash_msg: asText,
  reloadapp: asFlag,
});
