import { focusManager } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import type { Dispatch } from 'redux';

import { checkMaintenanceAction, getLanguagesList, getOriginsList, report } from '@dmrdev/valtry';
import { getAppStatus, onAppStatusChange } from '@/platform/app-state';
import { whenIdle } from '@/platform/idle';
import { push } from '@/platform/push';
import { links } from '@/platform/links';
import { onChangeInOtherTab } from '@/platform/other-tabs';
import { restartApp } from '@/platform/restart';
import { forgetFormerInstallation, storage } from '@/platform/storage';
import { hasSession } from '@/app/helpers/session';

import { isIos } from '../helpers/screen';
import { checkLocale, setLanguage } from '../i18n';
import { features } from '@/app/navigators/features';
import { loadEarly } from '@/app/navigators/main/first-lists';
import { readFirstTab } from '@/app/navigators/tabs/first-tab';
import { followFarewells } from '@/app/service/log-out';
import { restoreSession } from '@/app/service/restore-session';
import { readLaunchLink } from '../navigation/links/launch-link';
import { readForcedUpdate } from '@/app/navigators/use-forced-update';
import { loadFonts } from '@/platform/fonts';
import { buildConfiguration } from './configuration';
import { sendInstallAttribution } from './install-attribution';
import { handleE2ESetup } from './setup-link';
import { configureApplicationStore } from './store';
import { followSystemColours } from './system-colours';

type ApplicationStore = ReturnType<typeof configureApplicationStore>['appStore'];

async function prepareStore(): Promise<ApplicationStore> {
  await forgetFormerInstallation();
  // A set-up link changes what the configuration is built from.
  await handleE2ESetup();
  const configuration = await buildConfiguration();
  // Asked for first: a browser fetches them while the store is built.
  const files = Promise.allSettled([
    setLanguage(configuration.Configs.language || 'fr'),
    loadFirstTab(),
    loadFonts(),
  ]);
  const isLogging = (await storage.getItem('reduxLoggerEnabled')) === 'true';
  const { appStore } = configureApplicationStore(configuration, isLogging);
  await Promise.all([files, prepareFirstScreen(appStore.dispatch)]);
  return appStore;
}

async function loadFirstTab() {
  const [isSignedIn, tab] = await Promise.all([hasSession(), readFirstTab()]);
  const first = features[tab === 'Discovery' ? 'discovery' : 'browse'];
  if (isSignedIn) await Promise.all([features.main.load(), first.load()]);
}

/** A step that fails must not keep the member from the app. */
async function prepareFirstScreen(dispatch: Dispatch) {
  await Promise.allSettled([resumeSession(dispatch), readForcedUpdate(), readLaunchLink()]);
  if (isIos) push.setBadge(0).catch(report('clearing the badge'));
}

async function resumeSession(dispatch: Dispatch) {
  if (!(await restoreSession(dispatch))) return;
  // Members are read with lists that a device keeps from its first start, and that come first there.
  if (!(await storage.getItem('origins')))
    for (const load of [getOriginsList, getLanguagesList]) dispatch(load());
  loadEarly(dispatch);
}

function callServer(dispatch: Dispatch) {
  dispatch({ type: 'START_UP_RN' });
  dispatch(checkMaintenanceAction(false));
  sendInstallAttribution(dispatch).catch(report('telling where the install came from'));
}

/** The first screen needs nothing of this, and so it is painted before. */
function useFirstCall(store?: ApplicationStore) {
  useEffect(() => {
    if (store) requestAnimationFrame(() => whenIdle(() => callServer(store.dispatch)));
  }, [store]);
}

function refreshQueriesOnReturn() {
  focusManager.setFocused(getAppStatus() === 'active');
  return onAppStatusChange((status) => focusManager.setFocused(status === 'active'));
}

/** The address may be about somebody whom only the former member knows. */
const followOtherTabs = () =>
  onChangeInOtherTab('uuid', () => {
    links.removeFromAddress();
    restartApp();
  });

/** The store, once everything that it stands on is ready; `retry` is there when that failed. */
export function useStartUp() {
  const [store, setStore] = useState<ApplicationStore>();
  const [hasFailed, setHasFailed] = useState(false);

  const start = () =>
    void prepareStore().then(setStore, async (error: Error) => {
      console.warn('The start failed', error.name);
      // What is said then needs a language, and looks.
      await Promise.allSettled([checkLocale(), loadFonts()]);
      setHasFailed(true);
    });

  function retry() {
    setHasFailed(false);
    start();
  }

  useEffect(() => (store ? followSystemColours(store) : undefined), [store]);
  useEffect(refreshQueriesOnReturn, []);
  useEffect(followOtherTabs, []);
  useEffect(start, []);
  useEffect(() => (store ? followFarewells() : undefined), [store]);
  useFirstCall(store);
  return { store, retry: hasFailed ? retry : undefined };
}
