import dayjs from 'dayjs';

import { MAN, WOMAN, type ContactRequest } from '@dmrdev/valtry';

/** Titles that are dictionary keys; any other is a date. */
export const SUPER_TITLE = 'super_invitation_request_title_on_chat_tab';
const TODAY = 'today';

const REFUSALS_SHOWN = 5;
const REFUSALS_KEPT_DAYS = 30;

export type Row = { key: string } & ({ title: string } | { invitation: ContactRequest });

export const getRowType = (row: Row) => ('title' in row ? 'sectionHeader' : 'row');

export const getKey = ({ id }: ContactRequest) => String(id);

/** For `useSteadyList`. */
export const INVITATION_RULES = {
  keyOf: getKey,
  memberOf: ({ from }: ContactRequest) => from?.uuid,
};

export const toRow = (invitation: ContactRequest): Row => ({ key: getKey(invitation), invitation });

const dayOf = (time: string | undefined, today: number) =>
  dayjs(time).isSame(today, 'day') ? TODAY : dayjs(time).format('DD/MM/YYYY');

/** A title before each run of invitations that share it; one title may come twice. */
const withTitles = (invitations: ContactRequest[], titleOf: (one: ContactRequest) => string) =>
  invitations.flatMap((invitation, i): Row[] => {
    const title = titleOf(invitation);
    const isRunning = i > 0 && titleOf(invitations[i - 1]) === title;
    return [...(isRunning ? [] : [{ key: `title-${invitation.id}`, title }]), toRow(invitation)];
  });

/** A man's own super invitation is no news to him. */
const isFeatured = ({ isSuper, initBy }: ContactRequest, isMan: boolean) =>
  Boolean(isSuper) && (!isMan || initBy === WOMAN);

/** His own invitation is news to a man since she accepted it, however long ago he asked. */
export const getTime = ({ initBy, dateCreated, dateUpdated }: ContactRequest, isMan: boolean) =>
  (isMan && initBy === MAN && dateUpdated) || dateCreated;

/** Super invitations first, the others by their time. */
export function orderReceived(invitations: readonly ContactRequest[], isMan: boolean) {
  const rank = (one: ContactRequest) =>
    Number(isFeatured(one, isMan)) + Number(Boolean(one.isSuper));
  return invitations
    .filter(({ dateCreated, from }) => dateCreated && from)
    .sort((a, b) => rank(b) - rank(a) || dayjs(getTime(b, isMan)).diff(getTime(a, isMan)));
}

export const groupReceived = (ordered: ContactRequest[], isMan: boolean, today: number) =>
  withTitles(ordered, (one) =>
    isFeatured(one, isMan) ? SUPER_TITLE : dayOf(getTime(one, isMan), today),
  );

/** The latest refusals under their days, in the order in which the days first come up. */
export function groupRefused(refused: readonly ContactRequest[], today: number) {
  const shown = refused.slice(0, REFUSALS_SHOWN).filter((one) => one.dateUpdated && one.from);
  const titleOf = ({ dateUpdated }: ContactRequest) => dayOf(dateUpdated, today);
  const days = shown.map(titleOf);
  const place = (one: ContactRequest) => days.indexOf(titleOf(one));
  return withTitles(
    shown.sort((a, b) => place(a) - place(b)),
    titleOf,
  );
}

export const isRecentRefusal = (latest?: ContactRequest) =>
  Boolean(latest?.dateUpdated) && dayjs().diff(latest?.dateUpdated, 'day') <= REFUSALS_KEPT_DAYS;
