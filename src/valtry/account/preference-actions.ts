/*
 * Loads and saves the member's preferences, and saves the language of the interface. Loading and
 * saving preferences share storePreferences, which copies one setting to the device storage and
 * puts the whole set into the preference state. A save then also updates the shared info and
 * stores its own reply.
 */
import { put } from 'redux-saga/effects';

import { ClientConfiguration } from '../core/config';
import type { ApiResponse } from '../core/http';
import { getData, resetReduxData, setReduxData } from '../core/request-actions';
import type { WorkerStep } from '../core/state/worker-step';
import { requestServer } from '../core/request-server';
import { getAgeFilter } from '../discovery/filter-actions';
import { camelCaseToUnderscoreCase } from '../helpers/text';
import { updateSharedInfo } from '../session/actions';
import { Preference } from './records';

function* storePreferences({ CONTENT }: ApiResponse): WorkerStep {
  const params = CONTENT?.params ?? {};
  const pushOnlineMessage = params.push_online_message;
  // Only an absent value is skipped; false is a real choice and is stored as the text 'false'.
  if (pushOnlineMessage !== undefined) {
    const storage = ClientConfiguration.getInstance().getStorage();
    yield storage.setItem('pushOnlineMessage', String(pushOnlineMessage));
  }
  // Built from this reply alone: a preference that it doesn't mention takes its default.
  yield put(setReduxData('preference', { data: new Preference(params) }));
}

export const getMyProfilePreferences = () =>
  getData('preference', {
    *onBeforeRequest(): WorkerStep {
      yield put(getAgeFilter());
    },
    onSuccessHook: storePreferences,
  });

export const putMyProfilePreferences = (values: Partial<Preference>) =>
  getData('updatedReferences', {
    payload: Object.fromEntries(
      Object.entries(values).map(([name, value]) => [camelCaseToUnderscoreCase(name), value]),
    ),
    // Compares only the names that were sent. After { pushOnlineMessage: false }, a loaded
    // push_online_message of false lets the loaded reply serve as the lost one, while true there
    // gives undefined.
    async findDone() {
      const reply = await requestServer({ type: 'preference' });
      const held: Partial<Preference> = { ...new Preference(reply?.CONTENT?.params) };
      const names = Object.keys(values) as (keyof Preference)[];
      const isDone = reply?.CONTENT?.params && names.every((name) => held[name] === values[name]);
      return isDone ? reply : undefined;
    },
    *onSuccessHook(reply): WorkerStep {
      yield* storePreferences(reply);
      const pushOnlineMessage = reply.CONTENT?.params?.push_online_message;
      if (pushOnlineMessage !== undefined) yield put(updateSharedInfo({ pushOnlineMessage }));
      yield put(setReduxData('updatedReferences', { data: reply }));
    },
  });

/** Keeps the language of the interface with the member's account. */
export const updateUserLanguage = (language: string) =>
  getData('updateUserLanguage', {
    payload: { language_code: language },
    *onSuccessHook({ CONTENT }): WorkerStep {
      // Without params neither the configured language nor the state changes.
      if (!CONTENT?.params) return;
      ClientConfiguration.getInstance().setConfigs({ language });
      yield put(setReduxData('updateUserLanguage', { data: { CONTENT } }));
    },
  });
export const clearUpdateUserLanguageSuccess = () => resetReduxData('updateUserLanguage');
