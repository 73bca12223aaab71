/*
 * Gives the account screen the member's profile, photos and pull-to-refresh state from the store.
 * A load dispatches two requests, and it counts as running while either fetching flag is set. The
 * photos are prefetched whenever their list changes.
 */
import { useIsFocused } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { getMyPictures, getMyProfile, type ApplicationState } from '@dmrdev/valtry';
import { isFresh } from '@/app/helpers/is-fresh';
import { useOnValue } from '@/app/hooks/use-on-change';
import { usePull } from '@/app/hooks/use-pull';
import { onNetworkChange } from '@/platform/network';

const LONGEST_PULL = 10_000;

/** Loads the profile and its photos at the tab's first visit, and whenever the member pulls. */
export function useOwnProfile() {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const uuid = useSelector((state: ApplicationState) => state.auth.uuid);
  const { monprofil, photos, isFetching, isFetchingMedias } = useSelector(
    (state: ApplicationState) => state.monprofil,
  );
  const isLoading = isFetching || isFetchingMedias;

  function load() {
    // A pull may come before the uuid is known; nothing is sent then.
    if (!uuid) return;
    dispatch(getMyProfile(uuid));
    dispatch(getMyPictures(uuid));
  }

  useOnValue(uuid, () => {
    if (!isLoading && !isFresh(monprofil)) load();
  });
  useEffect(() => {
    if (!isFocused || !uuid) return;
    // What onNetworkChange returns becomes the effect's cleanup, which React runs when the tab
    // loses focus or the uuid changes.
    return onNetworkChange(({ isConnected }) => isConnected && dispatch(getMyPictures(uuid)));
  }, [dispatch, isFocused, uuid]);
  useEffect(() => {
    for (const { url } of photos) if (url) void Image.prefetch(url);
  }, [photos]);

  return {
    profile: monprofil,
    photos,
    pull: usePull(isLoading, load, LONGEST_PULL),
  };
}
