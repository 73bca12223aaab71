import { analytics } from '@/platform/analytics';

import { ANALYTIC_EVENTS } from '../service/log-service';
import { appConsentStatus } from '@/app/helpers/consent';
import { readEnvironment } from '@/app/constants/environment';

/** What the reports call a screen; every other one keeps its own name. */
const PAGE_NAMES: Readonly<Record<string, string>> = {
  Discovery: 'Decouvrir',
  Chat: 'Discussion',
  ChangeEmail: 'AccountEmail',
  SettingNotification: 'AccountNotifications',
  ChangePassword: 'AccountPassword',
  EditCriteria: 'MyCriterias',
  Subscription: 'Subscribe',
  Profile: 'UserProfile',
  ServiceMessage: 'ServiceDiscussion',
  Home: 'Startup',
  EntityForm: 'RegisterStep1',
  BirthdayForm: 'RegisterStep2',
  OriginForm: 'RegisterStep3',
  FromForm: 'RegisterStep4',
  CountryForm: 'RegisterStep4Country',
  CityForm: 'RegisterStep4City',
  SignupForm: 'RegisterStep5',
  UploadAvatar: 'RegisterStep7',
  MaritalForm: 'RegisterStep8',
  ReligiousForm: 'RegisterStep9',
  SilhouetteForm: 'RegisterStep10',
  TallForm: 'RegisterStep11',
  EnfantsForm: 'RegisterStep12',
  DegreeForm: 'RegisterStep13',
  JobForm: 'RegisterStep14',
};

const toPageName = (route: string) => PAGE_NAMES[route] ?? route;

/** Counts a change of screen, in production and with the member's consent. */
export async function trackPageChange(from: string, to: string) {
  try {
    if (!(await appConsentStatus()).firebase || (await readEnvironment()).mode !== 'prod') return;
    const value = `${toPageName(from)} - ${toPageName(to)}`;
    await analytics.logEvent(ANALYTIC_EVENTS.CHANGE_PAGE, { param: 'newPage', value });
    await analytics.logEvent('screen_view', { screen_name: toPageName(to), screen_class: to });
  } catch {
    // Measuring never gets in the member's way.
  }
}
