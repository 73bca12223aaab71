import { toNumber, type Utilisateur } from '@dmrdev/valtry';

export type Extra = 'incognito' | 'profile-boost' | 'super-invitation' | 'back-profile';

const UNLIMITED = 1_000_000;

/** The extras that are of use to this member; those in hand come first, and the boost counts as one. */
export function listExtras(member: Utilisateur, isPremium: boolean): Extra[] {
  const secondChances = toNumber(member.backProfileRemain);
  const mayBoost = member.entity !== 1 || isPremium || toNumber(member.boostNumberRemain) > 0;
  const extras: { name: Extra; isShown: boolean; isHeld: boolean }[] = [
    { name: 'incognito', isShown: !member.canEditIncognito, isHeld: false },
    // The card stays while the last boost runs.
    { name: 'profile-boost', isShown: mayBoost || member.boost === 1, isHeld: true },
    { name: 'super-invitation', isShown: true, isHeld: toNumber(member.superInvitationRemain) > 0 },
    { name: 'back-profile', isShown: secondChances < UNLIMITED, isHeld: secondChances > 0 },
  ];
  return extras
    .filter(({ isShown }) => isShown)
    .sort((a, b) => Number(b.isHeld) - Number(a.isHeld))
    .map(({ name }) => name);
}

/** "2:05", "45min", and the last minute by the second. */
export function formatBoostTime(seconds: number, minuteShort: string) {
  if (seconds < 60) return `${seconds}s`;
  const minutes = Math.ceil(seconds / 60);
  if (minutes < 60) return `${minutes}${minuteShort}`;
  return `${Math.floor(minutes / 60)}:${String(minutes % 60).padStart(2, '0')}`;
}
