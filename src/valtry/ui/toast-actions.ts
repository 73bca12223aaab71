import { actionsOf, nameTable } from '../core/state/action';

export { displayError, displaySuccess } from '../core/toast-actions';

export const DisplayMessageTypes = nameTable(
  'SHOW_SUCCESS_MESSAGE',
  'SHOW_ERROR_MESSAGE',
  'HIDE_MESSAGE',
  'UPDATE_LIMIT_VISIT_PROFILE',
  'LIMIT_VISIT_PROFILE',
  'SHOW_EMAIL_VALIDATE_WARNING',
  'HIDE_EMAIL_VALIDATE_WARNING',
  'UPDATE_NON_PREMIUM_RESTRICT',
);

const action = actionsOf(DisplayMessageTypes);

export const hideMessage = action('HIDE_MESSAGE');

/** Opens a profile through `redirect`, unless the daily visits of this member are used up. */
export const limitVisitProfile = action('LIMIT_VISIT_PROFILE', (redirect: () => void) => ({
  redirect,
}));

export const updateLimitVisitProfile = action('UPDATE_LIMIT_VISIT_PROFILE', (status: boolean) => ({
  status,
}));
export const showLimitVisitProfile = () => updateLimitVisitProfile(true);
export const hideLimitVisitProfile = () => updateLimitVisitProfile(false);

export const showEmailValidateWarning = action('SHOW_EMAIL_VALIDATE_WARNING');
export const hideEmailValidateWarning = action('HIDE_EMAIL_VALIDATE_WARNING');

export const updateNonPremiumRestrict = action(
  'UPDATE_NON_PREMIUM_RESTRICT',
  (status: boolean, mesType: string) => ({ status, mesType }),
);
export const showNonPremiumRestrict = (mesType: string) => updateNonPremiumRestrict(true, mesType);
export const hideNonPremiumRestrict = () => updateNonPremiumRestrict(false, '');

export const SuccessSkipModalTypes = nameTable('SET_TYPE_SUCCESS_SKIP_MODAL');

/** The animation that follows an invitation or a skipped profile. */
export const EDataSuccessSkipModal = nameTable('SUCCESS', 'SKIP', 'SUPER_LIKE');
export type SuccessSkipKind = keyof typeof EDataSuccessSkipModal;

export const setSuccessSkipModal = actionsOf(SuccessSkipModalTypes)(
  'SET_TYPE_SUCCESS_SKIP_MODAL',
  (data: SuccessSkipKind | null) => ({ data }),
);
