import type { ChatRightsReply } from '../types';
import type { Member } from '../world/member';
import { mayWrite } from '../world/messaging';
import { say } from '../world/texts';
import type { World } from '../world/world';
import { namedMember, type Area } from './area';

const NOTICES = ['pending', 'accepted', 'refused', 'cancel', 'deactivated', 'reactivated'] as const;

/** What a member may do in one conversation. */
export const chatRightsArea: Area = (app, world) => {
  app.get<{ Params: { uuid: string } }>('/v3/canXmpp/:uuid', ({ member, params }) =>
    chatRights(world, member, namedMember(world, params.uuid)),
  );
};

function chatRights(world: World, member: Member, partner: Member): ChatRightsReply {
  const can = mayWrite(world, member, partner);
  const thread = world.threadBetween(member.uuid, partner.uuid);
  // The app has its own words for a member who is gone.
  const message = can || !partner.active ? '' : say(member.language, 'cannotWrite');
  const revealState = thread?.revealedBy.has(member.uuid) ? 'on' : 'off';
  const call = partner.active ? thread?.call : undefined;
  const hidden = call?.hiddenNotices.get(member.uuid);
  return {
    xmpp: {
      can,
      message,
      force_api: world.isOn(member, 'forceApi'),
      blocked_me: world.hasBlocked(partner.uuid, member.uuid),
      blocked_partner: world.hasBlocked(member.uuid, partner.uuid),
    },
    ephemeral: { can_send: can, message },
    voice: { can, message },
    blur_avatar: {
      can: member.photoPrivate,
      message: member.photoPrivate ? revealState : '',
    },
    audio_call: {
      can,
      status: call?.status ?? 'none',
      request_by: call?.by ?? 0,
      hide_notice: Object.fromEntries(
        NOTICES.map((name, kind) => [name, hidden?.has(kind) ? 1 : 0]),
      ),
      blocked_me: call?.blockedBy.has(partner.uuid) ? 1 : 0,
      blocked_partner: call?.blockedBy.has(member.uuid) ? 1 : 0,
      partner_reactivated: call?.reactivatedBy === partner.uuid,
    },
    utc_now: Math.floor(Date.now() / 1000),
    email_ok: member.emailConfirmed,
    can_report: true,
    should_reset_token: false,
  };
}
