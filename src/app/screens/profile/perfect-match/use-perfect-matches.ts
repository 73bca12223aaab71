/*
 * Works out, from the route parameters, where the member stands in a list of matches and how to
 * move on. Skipping or inviting leads to the next profile, which replaces this screen, or to
 * discovery after the last one. For a profile opened from elsewhere it returns undefined.
 */
import { use } from 'react';
import { useStore } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { useLater } from '@/app/hooks/use-later';
import { MainContext } from '@/app/modals/main/MainContext';
import type { ScreenProps } from '@/app/navigation/routes';

import { useGates } from '../contact/use-gates';
import { getExits } from '../exits';
import { sendSkip } from '../queries';

/** Leads through the day's perfect matches; each takes the place of the one before. */
export function usePerfectMatches(screen: ScreenProps<'Profile'>) {
  const { listUuid = [], listByArray, currentIndex = 0, navigateFrom } = screen.route.params ?? {};
  const store = useStore<ApplicationState>();
  const { isShowForcePhoto } = use(MainContext);
  const stopAt = useGates();
  const later = useLater();
  // Has to follow the hooks above, which must run on every render.
  if (navigateFrom !== 'PerfectMatch') return undefined;

  const { goOnTo, backToDiscovery } = getExits(screen);
  // The two lists run in parallel: the source of a match stands at the same index as its uuid.
  const source = listByArray?.[currentIndex] ?? '';

  // With three matches, index 1 leads on to index 2; from there index 3 is empty and the way leads
  // to discovery.
  function advance() {
    const next = currentIndex + 1;
    if (!listUuid[next]) return backToDiscovery();
    const sequence = { navigateFrom, listUuid, listByArray, hideSkip: false };
    goOnTo({ ...sequence, uuid: listUuid[next], currentIndex: next });
  }

  // A member held up at a gate stays on this profile, and no skip is sent.
  function onSkip() {
    const { faceVerified } = store.getState().monprofil.monprofil;
    if (stopAt(faceVerified ? isShowForcePhoto && 'addPhoto' : 'face')) return;
    if (listUuid[currentIndex]) sendSkip(listUuid[currentIndex], source);
    advance();
  }

  return { source, onSkip, updateInvitationCb: () => later(advance, 250) };
}
