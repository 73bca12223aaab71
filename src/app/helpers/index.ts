// What this folder offers, on one page. Code of the app names the file itself: an index reads them all.
export * from './cards';
export * from './colours';
export * from './connection';
export * from './dates';
export * from './dictionary';
export * from './labels';
export * from './location';
export * from './messages';
export * from './notification-text';
export * from './origins';
export * from './password';
export * from './permissions';
export * from './phone';
export * from './pictures';
export * from './prices';
export * from './request-counters';
export * from './screen';
export * from './search';
export * from './text';
export * from './units';
export * from './validators';
export * from './values';
export * from './versions';

export { vibrateSwitch } from '@/platform/haptics';
export { getAppname, isSelvane } from '../constants/brand';
export { getValidKeys } from '../constants/criteria-keys';
export { checkLocale, setLanguage, valueLocal } from '../i18n';
export { appConsentStatus } from './consent';
export {
  checkFieldInObjectConfig,
  getExperimentID,
  randomIdentifier,
} from '@/app/constants/environment';
export { getThemeMode, setThemeMode } from '../theme/mode';
