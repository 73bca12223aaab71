/*
 * Makes the actions for a member's saved searches and for the filters on who may contact them. A
 * creator names a request for `getData` and adds its options, in which generator hooks say what
 * happens with the answer. The writes to saved searches share one set of hooks and end by loading
 * the list again, so the list in the store comes from the server and isn't patched here. The age
 * and country filters put their answers in the store directly.
 */
import { put } from 'redux-saga/effects';

import { buildList } from '../core/build-list';
import { MAX_AGE, MIN_AGE } from '../core/constants';
import type { ApiResponse } from '../core/http';
import {
  getData,
  resetReduxData,
  setReduxData,
  setReduxError,
  type RequestOptions,
} from '../core/request-actions';
import { ApiRequestConfigs } from '../core/request-configs';
import type { WorkerStep } from '../core/state/worker-step';
import { isOn, toNumber } from '../helpers/received';
import { reloadMyProfile } from '../me/reload';
import { readStored } from '../core/stored-session';
import { displaySuccess } from '../ui/toast-actions';
import type { ApplicationState } from '../vindara/root-reducer';
import { buildFormValueFromJson, buildParamsToSaveSearch } from './records';

// Searches that the member has saved

const OF_MEMBER = { pseudo: 'login' } as const;

export const getFilters = () =>
  getData('filter', {
    storeDataToUriVariants: OF_MEMBER,
    // The member's side is needed before the entries are read, since single ids are checked
    // against the answers of that side; with nothing stored, Number(null) makes it 0. A reply
    // whose SEARCH isn't an array gives an empty list.
    *onSuccessHook(reply): WorkerStep {
      const entity: string | null = yield readStored('entity');
      const entries = reply.CONTENT?.SEARCH;
      const searchList = Array.isArray(entries)
        ? buildList(
            'saved searches',
            entries,
            (entry) => buildFormValueFromJson(entry, Number(entity)),
            ({ time }) => time,
          )
        : [];
      // The searches are kept in `searchList`, and `data` is set to null beside it.
      yield put(setReduxData('filter', { searchList, data: null }));
    },
  });

/** A write changes the list by loading it again; its failure leaves the list as it is. */
const savedSearchWrite = {
  storeDataToUriVariants: OF_MEMBER,
  dontAtempt: true,
  *onSuccessHook(): WorkerStep {
    yield put(getFilters());
  },
  // Takes the server's first message if there is one, else a text key. The reply itself may be
  // missing, hence the check before its errors are read.
  *onErrorHook(reply): WorkerStep {
    const message = (reply && reply.errors?.[0]?.message) || 'error_try_again';
    yield put(setReduxError('filter', message));
  },
} satisfies RequestOptions;

type SearchCriteria = Parameters<typeof buildParamsToSaveSearch>[0]['search'];

export interface SavedSearch {
  criterias: SearchCriteria;
  title: string;
}

export const postFilter = ({ criterias, title }: SavedSearch) =>
  getData('saveFilter', {
    ...savedSearchWrite,
    payload: buildParamsToSaveSearch({ search: criterias, title }),
  });

/**
 * Renaming "Lyon" to "Paris" hands on "Lyon" as `title` and sends "Paris" beside it as
 * `new_title`; `time` goes into the address.
 */
export const updateFilter = ({
  criterias,
  title,
  newTitle,
  time,
}: SavedSearch & { newTitle: string; time: string | number }) =>
  getData('updateFilter', {
    ...savedSearchWrite,
    uriVariables: { time },
    payload: { ...buildParamsToSaveSearch({ search: criterias, title }), new_title: newTitle },
  });

export const deleteFilter = ({ title, time }: { title: string; time: string | number }) =>
  getData('removeFilter', {
    ...savedSearchWrite,
    uriVariables: { time },
    payload: { title },
    // Stands after the spread and so replaces the shared success hook, while the shared error hook
    // stays in force.
    *onSuccessHook({ data }): WorkerStep {
      // An answer without `success` neither loads the list again nor shows a message.
      if (!data?.success) return;
      yield put(getFilters());
      if (data.success.message) yield put(displaySuccess(data.success.message));
    },
  });

// Who may contact the member

export interface AgeFilter {
  enable: boolean;
  ageStart: number;
  ageEnd: number;
}

/**
 * Without data the filter counts as off, with the full range from MIN_AGE to MAX_AGE.
 */
const readAgeFilter = ({ data }: ApiResponse): AgeFilter =>
  data
    ? {
        enable: isOn(data.enable),
        ageStart: toNumber(data.age_start),
        ageEnd: toNumber(data.age_end),
      }
    : { enable: false, ageStart: MIN_AGE, ageEnd: MAX_AGE };

/**
 * Compared by identity, not by content: `readAgeFilter` builds a new object, so a filter that the
 * server reports as off still differs from the one the slice starts with.
 */
const unknownAgeFilter: unknown = ApiRequestConfigs.ageFilter.initData;

/** Undefined until the server has told it: the slice starts with a filter that is off. */
export const selectAgeFilter = ({ ageFilter: { data } }: ApplicationState) =>
  data && data !== unknownAgeFilter ? data : undefined;

export const getAgeFilter = () =>
  getData('ageFilter', {
    *onSuccessHook(reply): WorkerStep {
      yield put(setReduxData('ageFilter', { data: readAgeFilter(reply) }));
    },
  });

/**
 * One answer fills two slices: `postAgeFilter` gets it as sent, `ageFilter` in the form that
 * `selectAgeFilter` hands out, which makes a second request needless.
 */
export const postAgeFilter = (enable: boolean | number, ageStart: number, ageEnd: number) =>
  getData('postAgeFilter', {
    payload: { enable, ageStart, ageEnd },
    *onSuccessHook(reply): WorkerStep {
      yield put(setReduxData('postAgeFilter', { data: reply.data }));
      yield put(setReduxData('ageFilter', { data: readAgeFilter(reply) }));
    },
  });
export const clearPostAgeFilter = () => resetReduxData('postAgeFilter');

/** `countries`: codes of the only countries whose members may write. */
export const postCountryFilter = (enable: 0 | 1, countries: string[]) =>
  getData('countryFilter', {
    payload: { enable, countries },
    // Here the result is in `reply.success`, not in `data`. The hook lasts until the reload of the
    // profile has run through.
    *onSuccessHook(reply): WorkerStep {
      yield put(setReduxData('countryFilter', { data: reply.success }));
      yield* reloadMyProfile();
    },
  });
