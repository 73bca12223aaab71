import type { Utilisateur } from '@dmrdev/valtry';
import { IconEliteProfile, IconGem } from '@/app/icons/premium';

export const BadgeType = { ELITE: 'elite', PLUS: 'plus', PREMIUM: 'premium' } as const;
export type Tier = (typeof BadgeType)[keyof typeof BadgeType];

/** Women have the plain pass for free, so only the higher one earns them a badge. */
export function getTier(member: Pick<Utilisateur, 'premium' | 'isElite' | 'entity'>) {
  if (!member.premium) return undefined;
  if (member.entity === 1) return member.isElite ? BadgeType.ELITE : BadgeType.PLUS;
  return member.isElite ? BadgeType.PREMIUM : undefined;
}

export function TierIcon({ tier, size }: { tier: Tier; size: number }) {
  const Icon = tier === BadgeType.PLUS ? IconGem : IconEliteProfile;
  return <Icon height={size} viewBox="0 0 24 25" width={size} />;
}
