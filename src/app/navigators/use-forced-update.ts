import { useState } from 'react';
import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { device } from '@/platform/device';
import { storage } from '@/platform/storage';

import { versionCompare } from '@/app/helpers/versions';
import { useOnChange } from '@/app/hooks/use-on-change';

const KEY = 'forceUpdate';

let isDemanded = false;

/** Whether the server refused this version at an earlier start. Comes before the first screen. */
export async function readForcedUpdate() {
  const refused = await storage.getItem(KEY);
  isDemanded = Boolean(refused) && versionCompare(device.version, refused) !== 1;
  if (refused && !isDemanded) await storage.removeItem(KEY);
}

/** True once this version is too old; only a newer one ends it. */
export function useForcedUpdate() {
  const [mustUpdate, setMustUpdate] = useState(isDemanded);
  const signin = useSelector((state: ApplicationState) => state.signin);
  const renewal = useSelector((state: ApplicationState) => state.renewToken);

  function demand() {
    void storage.setItem(KEY, device.version);
    setMustUpdate(true);
  }
  useOnChange(signin.isFetching, (wasFetching) => {
    const { signin: session, error, shouldUpdateApp } = signin;
    if (wasFetching && session && !error && (shouldUpdateApp || session.showUpdateApp)) demand();
  });
  useOnChange(renewal.isFetching, (wasFetching) => {
    if (wasFetching && !renewal.error && renewal.data?.showUpdateApp) demand();
  });
  return mustUpdate;
}
