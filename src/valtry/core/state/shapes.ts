import { initialRequestApiState, type RequestApiState } from '../request-state';
import { slice, type Slice } from './slice';

type Creator<Fields> = ((...args: never[]) => { type: string } & Fields) & {
  readonly type: string;
};

interface RequestActions<Data> {
  attempt: Creator<object> | readonly Creator<object>[];
  success: Creator<{ data: Data }> | readonly Creator<{ data: Data }>[];
  failure: Creator<{ error: string }> | readonly Creator<{ error: string }>[];
  clear?: Creator<object>;
}

/** What ends a request well. */
export const done = { isFetching: false, error: '' };

/** The ends of a request whose screen also asks whether it succeeded. */
export const answered = <Data>({ data }: { data: Data }) => ({ ...done, success: true, data });
export const refused = ({ error }: { error: string }) => ({
  error,
  isFetching: false,
  success: false,
});

/**
 * A request that a worker runs: under way, answered or failed. An attempt keeps the last answer
 * and the last error; readers look at the error when `isFetching` falls.
 */
export function requestSlice<Data>(
  { attempt, success, failure, clear }: RequestActions<Data>,
  initialData: Data | null = null,
): Slice<RequestApiState<Data>> {
  const request = slice<RequestApiState<Data>>({ ...initialRequestApiState, data: initialData })
    .on(attempt, { isFetching: true })
    .on(success, ({ data }) => ({ ...done, data }))
    .on(failure, ({ error }) => ({ error, isFetching: false }));
  return clear ? request.reset(clear) : request;
}

export interface OpenState {
  open: boolean;
}

const initialPopupState: OpenState = { open: false };

/** A window that one action opens and others close. */
export const openSlice = (show: Creator<object>, ...hide: Creator<object>[]) =>
  slice(initialPopupState).on(show, { open: true }).on(hide, initialPopupState);

/** A window whose action says itself whether it is open. */
export const flagSlice = (set: Creator<OpenState>) =>
  slice(initialPopupState).on(set, ({ open }) => ({ open }));

export interface ModalQueue {
  /** The modal on show; the empty text for none. */
  active: string;
  queue: string[];
}

const initialModalState: ModalQueue = { active: '', queue: [] };

/** Modals that wait for their turn, first in, first out, each once. */
export const queueSlice = (
  add: Creator<{ name: string }>,
  activate: Creator<{ name: string }>,
  clear: Creator<object>,
) =>
  slice(initialModalState)
    .become(add, (state, { name }) =>
      state.queue.includes(name) || (state.active && state.active === name)
        ? state
        : { ...state, queue: [...state.queue, name] },
    )
    .on(activate, ({ name }, { queue }) => ({
      active: name,
      queue: queue.filter((waiting) => waiting !== name),
    }))
    .reset(clear);
