import { useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import {
  getMyProfilePreferences,
  putMyProfilePreferences,
  type ApplicationState,
  type Preference,
} from '@dmrdev/valtry';
import { useOwnRequest } from '@/app/hooks/use-own-request';
import { useRequestDone } from '@/app/hooks/use-request-done';

const SAVE_AFTER = 500;

/** What the server holds, and over it what the member has switched and it hasn't answered yet. */
export function usePreferences() {
  const dispatch = useDispatch();
  const { data, error } = useSelector((state: ApplicationState) => state.preference);
  const { send } = useOwnRequest('updatedReferences');
  const [isLoaded, setIsLoaded] = useState(false);
  const [changes, setChanges] = useState<Partial<Preference>>({});
  // Never stopped when the screen goes: the change has to arrive.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const loaded = (isLoaded && !error && data) || undefined;
  // What has been shown stays when the list is asked for again, and that fails.
  const [saved, setSaved] = useState(loaded);
  if (loaded && loaded !== saved) setSaved(loaded);

  useEffect(() => void dispatch(getMyProfilePreferences()), [dispatch]);
  useRequestDone('preference', () => setIsLoaded(true));

  async function save(sent: Partial<Preference>) {
    await send(putMyProfilePreferences({ ...saved, ...sent }));
    setChanges((latest) => (latest === sent ? {} : latest));
  }

  function change(name: keyof Preference, isOn: boolean) {
    const next = { ...changes, [name]: isOn };
    setChanges(next);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => save(next), SAVE_AFTER);
  }

  return {
    values: saved ? { ...saved, ...changes } : undefined,
    hasFailed: Boolean(error),
    reload: () => void dispatch(getMyProfilePreferences()),
    change,
  };
}
