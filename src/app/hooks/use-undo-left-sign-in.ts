import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useStore } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { clearUserData } from '@dmrdev/valtry/session/logout-actions';

/** The check of an outside account and a registration both go on to a sign-in. */
export const selectIsSigningIn = ({ checkGoogleApple, registration, signin }: ApplicationState) =>
  checkGoogleApple.isFetching || registration.isFetching || signin.isFetching;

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
      if (selectIsSigningIn(store.getState())) store.dispatch(clearUserData());
    };
  }, [isWatching, store]);
}
