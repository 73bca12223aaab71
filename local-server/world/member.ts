import type { City } from './places';
import { HOUR, MINUTE } from './time';

/** Members who sign up are numbered above this. */
export const FIRST_NEW_MEMBER = 5000;

/** 1 man, 2 woman. */
export type Side = 1 | 2;

export type Answers = Record<string, unknown>;

export interface Photo {
  id: number;
  state: 'DEFAULT' | 'APPROVED' | 'REFUSED';
  /** Uploaded bytes; a seeded photo is drawn from the member's looks instead. */
  data?: Buffer;
  size?: { width: number; height: number };
}

export interface Member {
  uuid: number;
  entity: Side;
  name: string;
  firstName: string;
  email: string;
  phone: string;
  password: string;
  /** Personal key: together with the uuid it signs in by link. */
  puk: string;
  /** How the member signed in last: "email", "phone" or the name of an outside service. */
  connectBy?: string;
  language: string;
  birthdate: string;
  city: City;
  createdAt: Date;
  lastSeen: Date;
  premium: boolean;
  elite: boolean;
  emailConfirmed: boolean;
  active: boolean;
  /** Photos are blurred for members without a common thread. */
  photoPrivate: boolean;
  /** She reads first messages only from members with a photo. */
  onlyPicture?: boolean;
  faceVerified: boolean;
  photos: Photo[];
  /** Guides the drawn portraits. */
  looks: 'light' | 'dark' | 'any';
  me: Answers;
  you: Answers;
  summary: string;
  profileAnswers: { questionId: number; content: string }[];
  countryFilter: { pays: string[]; enable: 0 | 1 };
  ageFilter: { enable: boolean; age_start: number; age_end: number };
  boostUntil?: Date;
  boostsLeft: number;
  superInvitationsLeft: number;
  /** Where they are counted; otherwise a pass gives them without end. */
  secondChancesLeft?: number;
  /** Bought apart from a pass. */
  incognitoMonths?: number;
  incognitoUntil?: Date;
  /** Other fields that the app sets on the account and reads back as they are. */
  account: Record<string, unknown>;
  preferences: Record<string, boolean>;
}

/** What a man's first pass opens is free for women. */
export const isPremium = ({ entity, premium }: Member) => premium || entity === 2;

/** Men choose between two passes; the one for women opens everything. */
export const hasWholePass = ({ entity, elite, premium }: Member) =>
  elite || (entity === 2 && premium);

export function ageOf(member: Member, now = new Date()): number {
  const [year, month, day] = member.birthdate.split('-').map(Number);
  const hadBirthday =
    now.getUTCMonth() + 1 > month || (now.getUTCMonth() + 1 === month && now.getUTCDate() >= day);
  return now.getUTCFullYear() - year - (hadBirthday ? 0 : 1);
}

const ONLINE_MS = 5 * MINUTE;
const RECENT_MS = HOUR;

/** 0 offline, 1 online, 2 recently online. */
export function onlineState(member: Member): 0 | 1 | 2 {
  if (!member.active) return 0;
  const away = Date.now() - member.lastSeen.getTime();
  return away < ONLINE_MS ? 1 : away < RECENT_MS ? 2 : 0;
}

export const isVeiled = (member: Member) =>
  member.entity === 2 && [1, 2, 3].includes(Number(member.me.veil));
