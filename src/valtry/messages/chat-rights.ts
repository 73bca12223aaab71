import type { ApiResponse } from '../core/http';
import type { CanSend } from './chat-actions';

/** What the server allows in one conversation; what it leaves out is absent. */
export function buildCanSend(reply: ApiResponse): CanSend {
  const { force_api: forceApi, ...chat } = reply.xmpp;
  const { ephemeral, virtualdate, voice, blur_avatar: avatar } = reply;
  return {
    ...chat,
    forceApi,
    ...(ephemeral && {
      ephemeral: ephemeral.can_send,
      ephemeralMessage: ephemeral.message || '',
    }),
    ...(virtualdate && {
      canVirtualdate: virtualdate.can,
      canVirtualdateMsg: virtualdate.message || '',
    }),
    ...(voice && { voice: voice.can, voiceMessage: voice.message || '' }),
    ...(avatar && { canBlurAvatar: avatar.can, blurAvatarState: avatar.message || '' }),
    ...(reply.insults_word_experiment_id && {
      insultsWordExperimentId: reply.insults_word_experiment_id,
    }),
    ...(reply.audio_call && { audioCall: reply.audio_call }),
    ...(reply.utc_now && { utcNow: reply.utc_now }),
    emailOk: Boolean(reply.email_ok),
    canReport: Boolean(reply.can_report),
  };
}
