/*
 * Reads and writes the saved searches through promises instead of actions. The writes pass their
 * reply through `checkAnswer`, so a caller gets either an answer with content or an error; update
 * and delete also take their address from `pathOf`.
 */
import { buildList } from '../core/build-list';
import { ENDPOINTS } from '../core/endpoints';
import { send } from '../core/factory';
import { INVALID_RESPONSE, type ApiResponse } from '../core/http';
import { readStored } from '../core/stored-session';
import type { Id } from '../core/state/ids';
import { buildFilter, buildParamsToSaveSearch, type SavedFilter } from './records';

/** The searches that the member has saved. */
export async function getFiltersRequest(): Promise<SavedFilter[]> {
  const reply = await send(ENDPOINTS.FILTERS.FILTERS_LIST);
  // A reply without FILTERS counts as no saved searches, not as a failure.
  return buildList('filters', reply.FILTERS ?? [], buildFilter, ({ id }) => id);
}

type FilterInput = Parameters<typeof buildParamsToSaveSearch>[0];

/**
 * An empty object is refused just like no reply at all.
 */
const checkAnswer = (reply: ApiResponse) => {
  if (!reply || !Object.keys(reply).length) throw new Error(INVALID_RESPONSE);
  return reply;
};

export const saveFilterRequest = async (filter: FilterInput) =>
  checkAnswer(await send(ENDPOINTS.FILTERS.SAVE_FILTER, { form: buildParamsToSaveSearch(filter) }));

const pathOf = async (filter_id: Id) => ({ user_id: await readStored('uuid'), filter_id });

/**
 * `filter_id` is split off for the path, and the rest becomes the form.
 */
export const updateFilterRequest = async ({
  filter_id,
  ...filter
}: FilterInput & { filter_id: Id }) =>
  checkAnswer(
    await send(ENDPOINTS.FILTERS.UPDATE_FILTER, {
      path: await pathOf(filter_id),
      form: buildParamsToSaveSearch(filter),
    }),
  );

export const deleteFilterRequest = async ({ filter_id }: { filter_id: Id }) =>
  checkAnswer(await send(ENDPOINTS.FILTERS.DELETE_FILTER, { path: await pathOf(filter_id) }));
