import type { Dispatch } from 'redux';

import {
  ClientConfiguration,
  getCountries,
  getLanguagesList,
  getMyProfile,
  getOriginsList,
  onOutcome,
  report,
  type AuthInformation,
  type Id,
} from '@dmrdev/valtry';
import { storage } from '@/platform/storage';

import { isSelvane } from '../constants/brand';
import { REACTIVATION_TYPE } from '../constants/tables';
import { checkLocale } from '../i18n';
import { ANALYTIC_EVENTS, LogService } from './log-service';
import { registerDevice, type Registration } from './register-device';

/** The member may have chosen another language than the one the app started in. */
async function alignLanguage(dispatch: Dispatch, uuid?: Id | null) {
  const configuration = ClientConfiguration.getInstance();
  const language = await storage.getItem('language');
  if (!isSelvane || !language || language === configuration.getConfigs().language) return;
  configuration.setConfigs({ language });
  const load = (list: ReturnType<typeof getCountries>) =>
    new Promise((resolve) => {
      onOutcome(list, resolve);
      dispatch(list);
    });
  await Promise.all([getCountries(), getOriginsList(), getLanguagesList()].map(load));
  // The sign-in has read it with the names from before.
  if (uuid) dispatch(getMyProfile(uuid));
}

/** What follows every successful sign-in, before the signed-in screens show. */
export async function followUpSignIn(
  dispatch: Dispatch,
  session: AuthInformation | null,
  registration?: Registration,
) {
  registerDevice(dispatch, registration).catch(report('registering the device'));
  alignLanguage(dispatch, session?.uuid).catch(report('telling the language'));
  if (session?.comeback_from === REACTIVATION_TYPE.SUSPENDED)
    void LogService.sendLogAnalyticEvent(ANALYTIC_EVENTS.REACTIVATION_SUSPENSION_LOGIN);
  await checkLocale();
}
