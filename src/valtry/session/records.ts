import type { Id } from '../core/state/ids';

/** The session that a sign-in or a sign-up opens; empty before. */
export class AuthInformation {
  /** The member's personal key; it goes with the token. */
  puk = '';
  /** The server asks to propose an update, or a rating in the store. */
  showUpdateApp = false;
  showRatingApp = false;
  token = '';
  validityDatetime: string | null = '';
  uuid: Id | null = null;
  connect_by_pseudo = false;
  /** "suspended", "deleted" or "existed" for a member who comes back. */
  comeback_from = '';
  email = '';
  username = '';
  phoneNumber = '';
  language = '';
  /** 1 a man, 2 a woman. */
  entity = 1;
}
