/*
 * Lists the benefits of each tier and turns them into titles and subtitles for one member. A
 * tier's list sets which keys appear and in what order, and listBenefits finds the translated
 * texts by key.
 */
import type { Utilisateur } from '@dmrdev/valtry';
import type { Tier } from '@/app/components/portraits/tier';
import type { GetDico } from '@/app/hooks/use-dictionary';

/**
 * Elite spreads this list, so a key added here reaches elite too, but not premium, which names its
 * own.
 */
const PLUS = ['like', 'invitation', 'advance_search', 'blur_photo', 'super_invitation'] as const;

export const TIERS = {
  plus: { label: 'description_4_choose_plan_subcriptions', benefits: PLUS },
  elite: {
    label: 'description_5_choose_plan_subcriptions',
    benefits: [...PLUS, 'boost', 'badge', 'incognito'],
  },
  premium: {
    label: 'premium',
    benefits: ['like', 'blur_photo', 'advance_search', 'incognito', 'badge'],
  },
} as const;

/** What the tier gives, in words, and how much of it the member has left. */
export function listBenefits(tier: Tier, member: Utilisateur, getDico: GetDico) {
  // Zero and a missing count both give an empty text rather than a line about none left.
  const left = (key: string, count?: number) => (count ? getDico(key, { count }) : '');
  const texts = {
    like: [getDico('send_like_messages')],
    invitation: [getDico('unlimited_invitation')],
    advance_search: [getDico('description_8_choose_plan_subcriptions')],
    blur_photo: [getDico('blurred_photo'), getDico('enjoy_blur')],
    super_invitation: [
      getDico('super_priority_invitation'),
      left('super_invitation_left', member.superInvitationRemain),
    ],
    boost: [
      `${getDico('description_edit_71_my_profile')} 24h`,
      left('boost_profile_left', member.boostNumberRemain),
    ],
    badge: [getDico('description_13_choose_plan_subcriptions')],
    incognito: [getDico('title_1_incognito_mode'), getDico('description_2_incognito_mode')],
  };
  // A key with a single text, such as badge, gets an undefined subtitle.
  return TIERS[tier].benefits.map((key) => ({
    key,
    title: texts[key][0],
    subtitle: texts[key][1],
  }));
}
