import type { Id } from '../core/state/ids';
import { id, number, raw, readFields, text, withFields, type Json } from '../helpers/fields';
import { isOn } from '../helpers/received';
import { MAN, otherSide, WOMAN } from '../helpers/sides';
import { convertTimeLocale } from '../helpers/time';
import { ContactRequest, InvitationState } from '../invitations/contact-request';
import type { StoredLists } from '../places/records';
import type { AuthInformation } from '../session/records';
import { buildProfilInfo, type ProfilInfo } from './answers';
import {
  readBrief,
  relationFields,
  userFields,
  visibilityFields,
  type ServerFields,
} from './member-fields';

export {
  getProfileAnswers,
  findWishes,
  ProfilInfo,
  type Profession,
  type QuestionKey,
  type Range,
} from './answers';
export type { CountryFilter, ProfileAnswer } from './member-fields';
export type { OriginAnswer } from './origins';
export { buildPictureFromJson, type CropRegion, type Picture, type PictureState } from './pictures';

/** How the server found a perfect match. */
export enum PerfectMatchListBy {
  AiPmatch = 'AI_PMATCH',
  ProgramPmatch = 'PROGRAM_PMATCH',
}

export enum MessageButtonAction {
  Sent = 0,
  MayInvite = 1,
  Received = 2,
  Connected = 3,
}

const buttonFields = {
  action: number('action') as (json: Json) => MessageButtonAction | undefined,
  /** Dictionary key of the label. */
  text: text('text'),
  /** "message" when the button opens the conversation. */
  type: text('type'),
  thread_id: id('thread_id'),
  threadIsRead: raw<unknown>('threadIsRead'),
  threadIsReadByRecipient: raw<unknown>('threadIsReadByRecipient'),
};

/** The contact button of a viewed profile. */
export type MessageButton = ReturnType<typeof readFields<typeof buttonFields>>;

interface MemberFields extends Partial<Omit<ServerFields, 'origin'>> {
  uuid: Id;
  /** When the app read the member, in whole seconds. */
  lastFetchedTime?: number;
  /** The raw answer ids; in lists of members the answers. */
  origin?: ServerFields['origin'] | ProfilInfo['origin'];
  /** Suspended, deleted, hidden or blocked. */
  invisible?: boolean;
  myProfilInfo?: ProfilInfo;
  /** The partner whom the member wishes for. */
  yourProfilInfo?: ProfilInfo;
  myMessageButton?: MessageButton;
  contactRequest?: ContactRequest;

  /** Of a sign-in. */
  authInformation?: AuthInformation;
  lastLogin?: string;
  language?: string;

  /** Of a list of members. */
  matchPercentage?: number;
  matchCriterias?: unknown;
  listBy?: PerfectMatchListBy;
}

const STATUS = new Map<unknown, string>([
  [0, 'status--offline'],
  [1, 'status--online'],
  [2, 'status--away'],
]);

const inSeconds = () => Math.floor(Date.now() / 1000);

/** A member, as far as the app knows them. A change makes a new record from the old fields. */
export class Utilisateur extends withFields<MemberFields>() {
  constructor(fields?: Partial<MemberFields>) {
    super({ lastFetchedTime: inSeconds(), ...fields });
  }

  isReligious({ religious }: ProfilInfo = this.myProfilInfo ?? ({} as ProfilInfo)) {
    return Boolean(religious?.id) && religious?.id !== 99;
  }

  getStatusOnline() {
    return STATUS.get(this.online) ?? '';
  }
}

/** A reply of the HTTP client, or a member's record in the place of one. */
interface Reply {
  data: object;
}

interface Content {
  USER?: object;
  PROFIL?: { me: Json; you: Json };
  MESSAGEBUTTON?: object;
  CONTACTREQUEST?: Json;
  VISIBILITY?: object;
  IN_BLACK?: unknown;
  [section: string]: unknown;
}

const contentOf = (reply?: Reply): Content =>
  (reply?.data as { CONTENT?: Content } | undefined)?.CONTENT ?? {};

/** One member record. `reply` tells whether the two have blocked each other. */
export function buildSimpleProfileFromJson(user: object, reply?: Reply): Utilisateur {
  const fields = readFields(userFields, user);
  const invisible = (fields.vanish ?? 0) > 0 || !fields.isActive || isOn(contentOf(reply).IN_BLACK);
  return new Utilisateur({ ...fields, invisible });
}

/** A member as a list, a thread or a notification mentions them. */
export const buildBriefProfile = (user: object) => new Utilisateur(readBrief(user));

/** A whole profile, with its answers and what the signed-in member may do about it. */
export function buildProfilFromJson(reply: Reply, lists?: StoredLists): Utilisateur {
  try {
    const profile = readProfile(reply, lists);
    // No more will come than this reply tells.
    profile.photoPrivate ??= false;
    return profile;
  } catch (cause) {
    const reason = cause instanceof Error ? cause.message : String(cause);
    throw new Error(`Build user error: ${reason}`, { cause });
  }
}

/** A member inside an invitation or the blocklist; what isn't told there stays unknown. */
export const buildListedProfile = (USER?: object, lists?: StoredLists) =>
  readProfile({ data: { CONTENT: { USER } } }, lists);

function readProfile(reply: Reply, lists?: StoredLists): Utilisateur {
  const { USER, PROFIL, MESSAGEBUTTON, CONTACTREQUEST, VISIBILITY, ...relation } = contentOf(reply);
  if (!USER) throw new Error('the reply holds no member');

  const profile = buildSimpleProfileFromJson(USER, reply);
  Object.assign(profile, readFields(relationFields, relation));
  if (VISIBILITY) Object.assign(profile, readFields(visibilityFields, VISIBILITY));
  if (MESSAGEBUTTON) profile.myMessageButton = readFields(buttonFields, MESSAGEBUTTON);
  if (CONTACTREQUEST) profile.contactRequest = readInvitation(CONTACTREQUEST, profile);
  if (PROFIL) {
    const side = profile.entity === MAN ? MAN : WOMAN;
    profile.myProfilInfo = buildProfilInfo(PROFIL.me, 'member', side, lists);
    profile.yourProfilInfo = buildProfilInfo(PROFIL.you, 'partner', otherSide(side), lists);
  }
  return profile;
}

/** The invitation inside a profile; the women's side calls an accepted one "ignore". */
function readInvitation(json: Json, profile: Utilisateur): ContactRequest {
  const { thread_id: threadId, ...button } = profile.myMessageButton ?? {};
  const isAccepted = json.requested === (profile.entity === MAN ? 'accepted' : 'ignore');
  return new ContactRequest({
    id: json.id as Id,
    message: json.message as string,
    dateCreated: convertTimeLocale(json.datecreated),
    from: profile,
    status: isAccepted ? InvitationState.Accepted : InvitationState.Pending,
    threadId,
    threadIsRead: button.threadIsRead,
    threadIsReadByRecipient: button.threadIsReadByRecipient,
  });
}
