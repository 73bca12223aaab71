import { useQueryClient } from '@tanstack/react-query';
import { useSelector, useStore } from 'react-redux';

import {
  getMyPictures,
  getMyProfile,
  Preference,
  sameId,
  toNumber,
  updateStatistic,
  type ApplicationState,
  type Id,
} from '@dmrdev/valtry';
import { getAppStatus } from '@/platform/app-state';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useOnValue } from '@/app/hooks/use-on-change';
import { readViewer } from '@/app/hooks/use-viewer';
import { NavigationService } from '@/app/navigation/navigation-service';

import { announce, hasContent, isOldReaction } from './announce';
import type { Announcement } from './notice';
import type { Banner } from './use-banner';

/** A man's invitation raises her badge at once, unless it has just appeared before her eyes. */
const awaitsAnswer = ({ type, sub_type }: Announcement) =>
  type === 'contact_request' &&
  sub_type === 'requested' &&
  NavigationService.getActiveTab() !== 'Demandes';

/** Tells what the chat server reports, and moves the counters that depend on it. */
export function useAnnouncements({ show }: Banner) {
  const { getDico } = useDictionary();
  const store = useStore<ApplicationState>();
  const queries = useQueryClient();
  const event = useSelector(({ xmppNotification: { display, notification } }: ApplicationState) =>
    display ? (notification as Announcement) : undefined,
  );

  function reloadMe(uuid: Id) {
    store.dispatch(getMyProfile(uuid));
    store.dispatch(getMyPictures(uuid));
    for (const key of ['profile', 'profilePhoto'])
      void queries.invalidateQueries({ queryKey: [key] });
  }

  function count({ type = '', id_thread, id_from, options }: Announcement) {
    if (!['inbox', 'message'].includes(type) || !id_thread || isOldReaction(options)) return;
    const isOpen =
      getAppStatus() === 'active' && sameId(id_from, NavigationService.getActiveChat());
    const { messages } = store.getState();
    const thread = messages.data.find(({ id }) => sameId(id, id_thread));
    // In the open chat a message counts until it has come into sight.
    const isRead = isOpen && !thread?.unreadMessage;
    store.dispatch(updateStatistic('message', !isRead, toNumber(id_thread)));
  }

  // Compared by content: the chat server may deliver the same event twice. The first counts
  // too: the chat server is connected before the first screen is drawn.
  useOnValue(event && JSON.stringify(event), () => {
    if (!event) return;
    const state = store.getState();
    const { preference } = state;
    const { uuid } = state.monprofil.monprofil;
    const notice = announce(event, {
      screen: NavigationService.getCurrentScreen(),
      activeTab: NavigationService.getActiveTab(),
      viewer: readViewer(state),
      // What the slice holds before the server's answer is no choice of the member's.
      preference: preference.data instanceof Preference ? preference.data : null,
      getDico,
    });
    if (notice) show(notice, event);
    if (notice?.invitation) store.dispatch(updateStatistic('contactRequest'));
    if (!hasContent(event)) return;
    if (awaitsAnswer(event)) store.dispatch(updateStatistic('contactRequest', true));
    if (event.type === 'photo' && uuid) reloadMe(uuid);
    count(event);
  });
}
