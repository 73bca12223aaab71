import {
  asFlag,
  asId,
  asListOf,
  asNumber,
  asOneOf,
  asRecordOf,
  asText,
  type Checks,
} from '../helpers/checks';
import type { MessageOptions, ParentMessage } from './message-options';

// A server may pass on what a member wrote as it stands, in real time and in its pages. What only
// this device can know is never taken over: that a message is being sent, the images of its GIF.
// Nor is any address: one of the sender's own would tell them when and from where it is fetched.
// Pictures, GIFs and recordings come from where the server and the GIF service say.

const voice = { voice_length: asId, meters: asListOf(asNumber), duration: asNumber };

const viewOnce: Checks<MessageOptions> = {
  uuid: asText,
  ephemeral: asId,
  ephemeral_uuid: asText,
  ephemeral_delay: asNumber,
  ephemeral_captured: asFlag,
  ephemeral_blocked: asFlag,
  ephemeral_ignored: asFlag,
  read: asFlag,
  read_at: asNumber,
};

const call: Checks<MessageOptions> = {
  uuid: asText,
  call_status: asOneOf('missed', 'ended'),
  call_end_at: asNumber,
  call_time: asText,
  id_from: asId,
  id_to: asId,
};

export const readViewOnceOptions = asRecordOf(viewOnce);
export const readCallOptions = asRecordOf(call);

export const readOptions = asRecordOf<MessageOptions>({
  ...voice,
  ...viewOnce,
  ...call,
  parent_uuid: asText,
  feeling: asText,
  feeling_onlast: asFlag,
  back_options: asRecordOf<{ uuid: string; subject: string }>({ uuid: asText, subject: asText }),
  giphy: asText,
  voice_uuid: asText,
  reveal_photo: asText,
  virtualdate: asId,
  virtualdate_from: asNumber,
  virtualdate_endedby: asNumber,
});

export const readParent = asRecordOf<ParentMessage>({
  ...voice,
  uuid: asText,
  body: asText,
  giphy: asText,
  ephemeral: asId,
  read_at: asNumber,
  voice: asText,
});
