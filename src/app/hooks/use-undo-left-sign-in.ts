import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useStore } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { clearUserData } from '@dmrdev/valtry/session/logout-actions';

/**
 * For a screen that brings a member in at the end of a sign-in: leaving it calls off a sign-in that
 * is under way, which would otherwise connect a member whom no screen shows.
 */
export function useUndoLeftSignIn(isEnabled = true) {
  const store = useStore<ApplicationState>();
  const isWatching = useIsFocused() && isEnabled;
  useEffect(() => {
    if (!isWatching) return;
    return () => {
      const { signin, checkGoogleApple } = store.getState();
      if (signin.isFetching || checkGoogleApple.isFetching) store.dispatch(clearUserData());
    };
  }, [isWatching, store]);
}
