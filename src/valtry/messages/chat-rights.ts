import type { ApiResponse } from '../core/http';
import { isOn, toNumber, type Amount } from '../helpers/received';
import type { AudioCallRight, CanSend } from './chat-actions';

/** Its 1 and 0 are compared as numbers. */
function readCallRight(sent: Record<string, unknown>): AudioCallRight {
  const notices = Object.entries((sent.hide_notice ?? {}) as Record<string, Amount>);
  return {
    ...sent,
    can: isOn(sent.can),
    hide_notice: Object.fromEntries(notices.map(([name, flag]) => [name, toNumber(flag)])),
    blocked_me: toNumber(sent.blocked_me as Amount),
    blocked_partner: toNumber(sent.blocked_partner as Amount),
    partner_reactivated: isOn(sent.partner_reactivated),
  };
}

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
    ...(reply.audio_call && { audioCall: readCallRight(reply.audio_call) }),
    ...(reply.utc_now && { utcNow: toNumber(reply.utc_now) }),
    emailOk: isOn(reply.email_ok),
    canReport: isOn(reply.can_report),
  };
}
