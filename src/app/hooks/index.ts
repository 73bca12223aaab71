// The one entry to the app's hooks; inside this folder modules import each other directly.
export * from './app-state';
export { GlobalContext, useGlobalLoading } from './global-context';
export * from './timing';
export { useConfigApp } from './use-config-app';
export { useDictionary, useLocale, type GetDico } from './use-dictionary';
export { useLoginDeeplink } from './use-login-deeplink';
export { useOnChange } from './use-on-change';
export { usePerfectMatchQuery } from './use-perfect-match-query';
export { usePhotoCacheBust } from './use-photo-cache-bust';
export { usePreventScreenShot } from './use-prevent-screen-shot';
export { usePrevious } from './use-previous';
export { useRequestDone } from './use-request-done';
export { useSaveDataForSendAnalytic } from './use-save-data-for-send-analytic';
export { useSyncedRef } from './use-synced-ref';
export { useTimer } from './use-timer';
export { useUnmountEffect } from './use-unmount-effect';
export { useUpdateDataMyProfile } from './use-update-data-my-profile';
