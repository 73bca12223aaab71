import type { ApiResponse } from '../core/http';
import { isOn } from '../helpers/received';
import type { CanSend } from './chat-actions';

/** What the server allows in one conversation; what it leaves out is absent. */
export function buildCanSend(reply: ApiResponse): CanSend {
  const { can, force_api: forceApi, ...chat } = reply.xmpp;
  const { ephemeral, virtualdate, voice, blur_avatar: avatar } = reply;
  return {
    ...chat,
    can: isOn(can),
    forceApi: isOn(forceApi),
    blocked_me: isOn(chat.blocked_me),
    blocked_partner: isOn(chat.blocked_partner),
    ...(ephemeral && {
      ephemeral: isOn(ephemeral.can_send),
      ephemeralMessage: ephemeral.message || '',
    }),
    ...(virtualdate && {
      canVirtualdate: isOn(virtualdate.can),
      canVirtualdateMsg: virtualdate.message || '',
    }),
    ...(voice && { voice: isOn(voice.can), voiceMessage: voice.message || '' }),
    ...(avatar && { canBlurAvatar: isOn(avatar.can), blurAvatarState: avatar.message || '' }),
    ...(reply.insults_word_experiment_id && {
      insultsWordExperimentId: reply.insults_word_experiment_id,
    }),
    ...(reply.audio_call && { audioCall: reply.audio_call }),
    ...(reply.utc_now && { utcNow: reply.utc_now }),
    emailOk: isOn(reply.email_ok),
    canReport: isOn(reply.can_report),
  };
}
