/*
 * Declares the part of the state that holds the results of account requests. The key of a slice
 * equals the name passed to genericSlice, the same name that getData and setReduxData take in the
 * actions. A second type argument describes what lies beside data, such as the uuid of
 * unblockPerson.
 */
import type { ApiResponse } from '../core/http';
import { genericSlice } from '../core/state/generic-slice';
import type { Subscription } from '../offers/records';
import { Preference, type BlocklistItem, type Testimony, type TicketCategory } from './records';

/** After a block the screen gets the new entries beside the member they are about. */
type Blocklist = BlocklistItem[] | { lockUserId: string; blocklist: BlocklistItem[] };

/**
 * A fresh Preference supplies the names, so a new default joins by itself. This needs the fields
 * to be own enumerable properties, since Object.keys sees no others.
 */
const PREFERENCES = Object.keys(new Preference()) as (keyof Preference)[];
/** Nothing is allowed until the server has said so. */
const noPreferences = Object.fromEntries(PREFERENCES.map((name) => [name, false])) as unknown;

/**
 * Before the first load emailVisit is false; once a reply that doesn't mention it has come, the
 * default of Preference makes it true.
 */
export const accountSlices = {
  preference: genericSlice<Preference>('preference', { data: noPreferences as Preference }),
  updatedReferences: genericSlice<ApiResponse>('updatedReferences'),
  updateUserLanguage: genericSlice<ApiResponse>('updateUserLanguage'),

  updatedEmail: genericSlice<ApiResponse>('updatedEmail'),
  updatedPasswd: genericSlice<ApiResponse>('updatedPasswd'),
  suspendAccount: genericSlice<ApiResponse>('suspendAccount', { success: false }),
  deletedAccount: genericSlice<ApiResponse>('deletedAccount'),
  unregistered: genericSlice<ApiResponse>('unregistered'),

  blacklist: genericSlice<Blocklist>('blacklist'),
  blockPerson: genericSlice<ApiResponse>('blockPerson'),
  unblockPerson: genericSlice<ApiResponse, { uuid: number | string }>('unblockPerson'),

  subscription: genericSlice<Subscription>('subscription'),
  cancelledSub: genericSlice<ApiResponse>('cancelledSub'),
  cancelledUnsub: genericSlice<ApiResponse>('cancelledUnsub'),
  unsubPromotion: genericSlice<ApiResponse>('unsubPromotion'),
  confirmUnsubscribe: genericSlice<ApiResponse>('confirmUnsubscribe'),

  ticketCategory: genericSlice<TicketCategory[], { categories: TicketCategory[] }>(
    'ticketCategory',
  ),
  ticket: genericSlice<ApiResponse>('ticket'),
  getTestimony: genericSlice<Testimony[], { testimony: Testimony[]; hasMoreToLoad: boolean }>(
    'getTestimony',
  ),
  postTestimony: genericSlice<ApiResponse>('postTestimony'),
};
