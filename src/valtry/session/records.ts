import type { Id } from '../core/state/ids';

/** The session that a sign-in or a sign-up opens. */
export class AuthInformation {
  uuid?: Id;
  /** The member's personal key; it goes with the token. */
  puk?: string;
  token?: string;
  validityDatetime?: string | null;
  /** 1 a man, 2 a woman. */
  entity = 1;
  email?: string;
  username?: string;
  phoneNumber?: string;
  language?: string;
  connect_by_pseudo = false;
  /** The server asks to propose an update, or a rating in the store. */
  showUpdateApp?: boolean;
  showRatingApp?: boolean;
  /** "suspended", "deleted" or "existed" for a member who comes back. */
  comeback_from = '';
}
