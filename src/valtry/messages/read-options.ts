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
import type { MessageOptions, ParentMessage, ReceivedOptions } from './message-options';

// A server may pass on what a member wrote as it stands, in real time and in its pages.

const voice = { voice_length: asId, meters: asListOf(asNumber), duration: asNumber };

const viewOnce = {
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

const call = {
  uuid: asText,
  call_status: asOneOf('missed', 'ended'),
  call_end_at: asNumber,
  call_time: asText,
  id_from: asId,
  id_to: asId,
};

export const readViewOnceOptions = asRecordOf<MessageOptions>(viewOnce);
export const readCallOptions = asRecordOf<MessageOptions>(call);

const options: Required<Checks<Omit<ReceivedOptions, 'back_options'>>> = {
  ...voice,
  ...viewOnce,
  ...call,
  parent_uuid: asText,
  feeling: asText,
  feeling_onlast: asFlag,
  giphy: asText,
  voice_uuid: asText,
  reveal_photo: asText,
  virtualdate: asId,
  virtualdate_from: asNumber,
  virtualdate_endedby: asNumber,
};

const parent: Required<Checks<Omit<ParentMessage, 'giphyImages'>>> = {
  ...voice,
  uuid: asText,
  body: asText,
  giphy: asText,
  ephemeral: asId,
  read_at: asNumber,
  voice: asText,
};

export const readOptions = asRecordOf<MessageOptions>({
  ...options,
  back_options: asRecordOf({ ...options, subject: asText }),
});
export const readParent = asRecordOf<ParentMessage>(parent);
