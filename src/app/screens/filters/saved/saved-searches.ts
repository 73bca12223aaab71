/*
 * Loads the saved searches and changes them on the server, with the query cache as the one copy
 * that the screens read. A new search makes the cached list reload, while an update or a removal
 * patches it in place, which spares the user the spinner. All three actions pass through `report`,
 * which turns the outcome into a message; updates also queue up behind each other.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { isAxiosError } from 'axios';
import { useDispatch, useSelector } from 'react-redux';

import {
  buildFilter,
  displayError,
  displaySuccess,
  sameId,
  type ApplicationState,
  type SavedFilter,
} from '@dmrdev/valtry';
import { foldFailure, type ApiResponse } from '@dmrdev/valtry/core/http';
import {
  deleteFilterRequest,
  getFiltersRequest,
  saveFilterRequest,
  updateFilterRequest,
} from '@dmrdev/valtry/services';
import { hasProps } from '@/app/helpers/values';

import { toFormValues, toSaveBody, type FilterId, type FilterValues } from '../values';

/**
 * The account's uuid is part of the key, so two accounts on one device don't share a list.
 * `useSavedSearches` reads it back as `queryKey[1]` and loads nothing without it.
 */
const useKey = () => ['filters', useSelector(({ auth }: ApplicationState) => auth.uuid)];

const isGone = (failure: unknown) => isAxiosError(failure) && failure.response?.status === 404;

/** How many saved searches have this name; no number where the server doesn't say. */
const countOf = (title: string) =>
  getFiltersRequest().then(
    (held) => held.filter((one) => one.title === title).length,
    () => NaN,
  );

/**
 * Leaves out entries with no title or with no criteria in either place.
 */
const isUsable = ({ title, search, criteria_fields }: SavedFilter) =>
  title && (hasProps(search) || hasProps(criteria_fields));

export function useSavedSearches() {
  const queryKey = useKey();
  return useQuery({
    queryKey,
    queryFn: async () => (await getFiltersRequest()).filter(isUsable),
    enabled: Boolean(queryKey[1]),
    staleTime: 15 * 60_000,
    retry: false,
    // A load takes the list away from under the finger.
    refetchOnWindowFocus: false,
    // Coming back online loads only if there is no list yet.
    refetchOnReconnect: ({ state }) => !state.data,
  });
}

/**
 * Kept outside the hook so that all components using it share one queue.
 */
let lastUpdate: Promise<unknown> = Promise.resolve();

/** An update sends the whole search, and so waits for what the one before has made of it. */
function inTurn(update: () => Promise<unknown>) {
  // `update` is given for both outcomes: if the one before failed, the next still runs.
  lastUpdate = lastUpdate.then(update, update);
  return lastUpdate;
}

/** Each change tells its outcome and reaches the list, also when the screen is closed by then. */
export function useSavedSearchActions() {
  const dispatch = useDispatch();
  const cache = useQueryClient();
  const key = useKey();

  // A failed request becomes a reply with `errors`, so one path handles both kinds of failure.
  // `onDone` runs only without errors, and before the success message.
  async function report(request: Promise<ApiResponse>, onDone: (reply: ApiResponse) => unknown) {
    const reply = await request.catch((failure): ApiResponse =>
      isAxiosError(failure) && !failure.response
        ? { errors: [{ message: 'unable_connect' }] }
        : foldFailure(failure),
    );
    if (reply.errors) return dispatch(displayError(reply.errors[0]?.message ?? 'error_try_again'));
    onDone(reply);
    if (reply.success?.message) dispatch(displaySuccess(reply.success.message));
  }

  // With no list in the cache the updater returns undefined, and the cache is left as it is.
  const patch = (change: (list: SavedFilter[]) => SavedFilter[]) =>
    cache.setQueryData<SavedFilter[]>(key, (list) => list && change(list));

  const drop = (id: FilterId) => patch((list) => list.filter((one) => !sameId(one.id, id)));

  return {
    async save(values: FilterValues, title: string) {
      // Counted before the request goes out. If 1 search had this title and there are 2 after a
      // failure, the save did arrive and counts as a success. If either count fails it is NaN, no
      // comparison holds, and the failure is reported.
      const before = await countOf(title);
      const saving = saveFilterRequest(toSaveBody(values, title)).catch(async (failure) => {
        // Only the answer may have got lost: saved again, the search would be there twice.
        if ((await countOf(title)) > before) return { success: { message: 'search_saved' } };
        throw failure;
      });
      return report(saving, () => cache.invalidateQueries({ queryKey: ['filters'] }));
    },
    update: (id: FilterId, change: { title?: string; values?: FilterValues }) =>
      inTurn(async () => {
        // Looked up when its turn comes, not when called: after a rename that the server has
        // answered with the new search, an edit of the values sends the new title along. A search
        // that has left the list by then is skipped without a message.
        const filter = cache.getQueryData<SavedFilter[]>(key)?.find((one) => sameId(one.id, id));
        if (!filter) return;
        const { title = filter.title, values = toFormValues(filter) } = change;
        await report(
          updateFilterRequest({ filter_id: id!, ...toSaveBody(values, title) }).catch((failure) => {
            // The row goes, but the failure is thrown on so that the user learns the change wasn't
            // kept.
            if (isGone(failure)) drop(id);
            throw failure;
          }),
          ({ FILTER }) => {
            if (FILTER)
              patch((list) => list.map((one) => (sameId(one.id, id) ? buildFilter(FILTER) : one)));
          },
        );
      }),
    // Here a 404 means the goal is reached: the empty reply has no errors, so `report` drops the
    // row without a message.
    remove: (id: FilterId) =>
      report(
        deleteFilterRequest({ filter_id: id! }).catch((failure): ApiResponse => {
          // Another device was quicker.
          if (isGone(failure)) return {};
          throw failure;
        }),
        () => drop(id),
      ),
  };
}
