import type { Id } from '../core/state/ids';
import { withFields } from '../helpers/fields';
import type { Utilisateur } from '../members/records';

/** The part of a profile that a reaction is about. */
export enum EKindReact {
  summary = 'summary',
  content = 'content',
  photo = 'photo',
}

export enum ETypeReact {
  laugh = 'laugh',
  pray = 'pray',
  smile = 'smile',
  clap = 'clap',
  heart = 'heart',
}

export enum InvitationState {
  Pending = 0,
  Accepted = 1,
  Refused = 2,
}

export interface Reaction {
  section_kind: EKindReact;
  section_id?: Id;
  /** The photo's address, or the text. */
  section_content?: string;
  react_type?: ETypeReact;
}

interface ContactRequestFields {
  id?: Id;
  /** The other member. */
  from?: Utilisateur;
  /** The side that asked: 1 the man, 2 the woman. */
  initBy?: number;
  message?: string;
  /** Local times. */
  dateCreated?: string;
  dateUpdated?: string;
  status?: InvitationState;
  threadId?: Id;
  threadIsRead?: unknown;
  threadIsReadByRecipient?: unknown;
  isSuper?: boolean;
  isNotReply?: boolean;
  /** The other account is no longer active. */
  invisible?: boolean;
  reaction?: Reaction;
}

/** An invitation between two members. */
export class ContactRequest extends withFields<ContactRequestFields>() {
  isRefused() {
    return Number(this.status) === InvitationState.Refused;
  }
}

export const invitationKey = ({ id }: ContactRequest) => String(id);
