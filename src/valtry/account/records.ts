/*
 * Turns the server's JSON for preferences, blocked members, testimonies and support categories
 * into typed records. Preference lays the reply over a full set of defaults, while the blocklist
 * builder converts the entries itself; the last two classes just declare their fields.
 */
import dayjs from 'dayjs';

import { buildList } from '../core/build-list';
import type { Id } from '../core/state/ids';
import { id, or, recordOf, text, withFields, type Json } from '../helpers/fields';
import { camelCaseToUnderscoreCase } from '../helpers/text';
import { buildListedProfile, type Utilisateur } from '../members/records';
import type { StoredLists } from '../places/records';

/** What a new member gets; the server's keys are the same names in snake_case. */
const DEFAULT_PREFERENCES = {
  emailContactRequestAccepted: true,
  emailContactRequestReceived: true,
  emailMessage: true,
  emailProfiles: true,
  emailSmile: true,
  emailVisit: true,
  /** Show only members with a photo. */
  onlyPict: false,
  pushOfflineContactRequestAccepted: true,
  pushOfflineContactRequestReceived: true,
  pushOfflineMessage: true,
  pushOfflineSmile: true,
  pushOfflineVisit: true,
  pushOnlineContactRequestAccepted: true,
  pushOnlineContactRequestReceived: true,
  pushOnlineMessage: true,
  pushOnlineSmile: true,
  pushOnlineVisit: true,
};

/** Which e-mails and notifications the member wants. */
export class Preference extends withFields<typeof DEFAULT_PREFERENCES>() {
  /**
   * Null or no json at all leaves every default in place; the account slices create one that way
   * to learn the names.
   */
  constructor(json?: object | null) {
    super(DEFAULT_PREFERENCES);
    for (const name of Object.keys(DEFAULT_PREFERENCES)) {
      const value = (json as Json | null | undefined)?.[camelCaseToUnderscoreCase(name)];
      // Only real booleans replace a default: { email_smile: false, email_visit: 0 } turns
      // emailSmile off and leaves emailVisit true.
      if (typeof value === 'boolean') Object.assign(this, { [name]: value });
    }
  }
}

export interface BlocklistItem {
  profil: Utilisateur;
  time: Date;
}

interface BlocklistEntry {
  TO?: object;
  time?: string;
}

/**
 * dayjs(undefined) is the current time, so an entry without a time gets the moment of loading;
 * text that can't be parsed gives an Invalid Date. The member's uuid identifies an entry.
 */
export const buildBlocklistFromJson = (
  entries: BlocklistEntry[],
  lists?: StoredLists,
): BlocklistItem[] =>
  buildList(
    'blocklist',
    entries,
    ({ TO, time }) => ({
      profil: buildListedProfile(TO, lists),
      time: dayjs(time).toDate(),
    }),
    ({ profil }) => profil.uuid,
  );

/** A couple's published story. */
export class Testimony extends recordOf({
  id: id('id'),
  date: text('date'),
  message: text('message'),
  nom: text('nom'),
  pseudo: text('pseudo'),
}) {}

/** What a message to the support can be about. */
export class TicketCategory extends recordOf({ id: or<Id>('id', 0), name: or('name', '') }) {}
