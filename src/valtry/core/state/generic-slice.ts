/*
 * Turns an entry of the request table into a reducer that follows the request through its action
 * types. `genericSlice` settles the initial state and binds the key; `GlobalReducer` then compares
 * each type with the stem of that key and reads what remains as the outcome. Foreign actions and
 * unknown outcomes give the same state object back.
 */
import { GLOBAL_TYPE_PREFIX } from '../request-actions';
import { ApiRequestConfigs, type RequestKey } from '../request-configs';
import { initialRequestApiState, type RequestApiState } from '../request-state';
import { isMember, type Id } from './ids';

/** What some answers bring beside their data. */
interface AnswerExtras {
  testimony?: unknown[];
  hasMoreToLoad?: boolean;
  categories?: unknown[];
  reactivateUser?: unknown;
  phoneExist?: unknown;
  duplicateUser?: unknown;
  searchList?: unknown[];
  canCreditCard?: boolean;
  promoUsed?: boolean;
  promoBenefits?: unknown;
  uuid?: Id;
  fromScreen?: string;
}

type AnyState = RequestApiState & AnswerExtras;

interface ResultAction extends AnswerExtras {
  type: string;
  data?: unknown;
  success?: boolean;
  error?: string;
  errorData?: object;
}

interface Entry {
  profil?: { uuid?: Id };
}

/**
 * Ids are compared as text, so 42 removes an entry with '42'. Entries without an id stay, and data
 * that isn't an array, null included, becomes an empty list.
 */
const without = (data: unknown, uuid: ResultAction['uuid']) =>
  Array.isArray(data)
    ? data.filter(({ profil }: Entry) => !profil?.uuid || !isMember(uuid)(profil))
    : [];

/**
 * The reducer and `heeds` both depend on this form. The last underscore keeps `filter` from taking
 * the actions of `filters`.
 */
const stemOf = (key: RequestKey) => `${GLOBAL_TYPE_PREFIX}_${key}_`;

/** Keeps the state of the request `key`: under way, answered, failed. */
export function GlobalReducer(
  state: AnyState = initialRequestApiState,
  action: ResultAction,
  key: RequestKey,
): AnyState {
  const stem = stemOf(key);
  if (!action.type.startsWith(stem)) return state;
  const initData = ApiRequestConfigs[key].initData ?? null;

  switch (action.type.slice(stem.length)) {
    case 'ATTEMPT':
      // With `||`, any falsy data gives way to `initData`, not just null. The extras of the last
      // answer stay until the next success.
      return { ...state, isFetching: true, error: '', data: state.data || initData };
    case 'SUCCESS':
      // An extra that this answer lacks is gone, so that none outlives the answer it came with.
      return {
        ...state,
        isFetching: false,
        error: '',
        data: action.data,
        success: action.success as boolean,
        testimony: action.testimony && [...(state.testimony ?? []), ...action.testimony],
        hasMoreToLoad: action.hasMoreToLoad || undefined,
        categories: Array.isArray(action.categories) ? action.categories : undefined,
        reactivateUser: action.reactivateUser,
        phoneExist: action.phoneExist,
        duplicateUser: action.duplicateUser,
        searchList: action.searchList || undefined,
        canCreditCard: action.canCreditCard || undefined,
        promoUsed: action.promoUsed || undefined,
        promoBenefits: action.promoBenefits || undefined,
        uuid: action.uuid || undefined,
        fromScreen: action.fromScreen || '',
      };
    case 'IGNORE':
      return { ...state, data: without(state.data, action.uuid) };
    case 'FAIL':
      // `errorData` is spread last, so its fields win even over `error` and `data`. The extras of
      // an earlier answer remain.
      return {
        ...state,
        isFetching: false,
        error: action.error ?? '',
        data: initData,
        ...action.errorData,
      };
    case 'ERROR':
      // Unlike FAIL, this keeps the data that was loaded before.
      return { ...state, isFetching: false, error: action.error ?? '' };
    case 'RESET':
      // Built from the common start and the table's `initData`, whatever `initial` the slice was
      // given.
      return { ...initialRequestApiState, data: initData };
    default:
      return state;
  }
}

export type GenericState<Data, Extras extends AnswerExtras = object> = RequestApiState<Data> &
  Partial<Extras>;

const bare = { isFetching: false, data: null, error: '' };

/** The slice of one request of the table. With `initial` it starts with no more than that says. */
export function genericSlice<Data = unknown, Extras extends AnswerExtras = object>(
  key: RequestKey,
  initial?: Partial<GenericState<Data, Extras>>,
) {
  const usual = { ...initialRequestApiState, data: ApiRequestConfigs[key].initData ?? null };
  // With `initial`, the table's `initData` is left out: data is null unless `initial` names it,
  // and the first attempt then fills it in.
  const initialState = (initial ? { ...bare, ...initial } : usual) as GenericState<Data, Extras>;
  const reduce = (state: GenericState<Data, Extras> = initialState, action: { type: string }) =>
    GlobalReducer(state, action, key) as GenericState<Data, Extras>;
  // True for any type with the stem, also for outcomes that leave the state as it is.
  return Object.assign(reduce, { heeds: (type: string) => type.startsWith(stemOf(key)) });
}
