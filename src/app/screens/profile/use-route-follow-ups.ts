import { InvitationState, isMember, sameId, type Id } from '@dmrdev/valtry';
import { useRequestDone } from '@/app/hooks/use-request-done';
import type { ScreenProps } from '@/app/navigation/routes';

/** What the opener asked to be shown no longer holds once the member is blocked or accepted. */
export function useRouteFollowUps({ navigation, route }: ScreenProps<'Profile'>, uuid?: Id) {
  const { showAnswerInvitation, isFromBlacklist, navigateFrom } = route.params ?? {};
  const onceConnected = {
    hideAction: false,
    hideSkip: navigateFrom !== 'PerfectMatch',
    invitation: null,
  };

  useRequestDone('blockPerson', ({ data }) => {
    if (sameId(data?.META?.uuid, uuid) && showAnswerInvitation)
      navigation.setParams({ showAnswerInvitation: false });
  });

  useRequestDone('unblockPerson', (unblock) => {
    if (!sameId(unblock.uuid, uuid)) return;
    const wasAsked = showAnswerInvitation === false && !isFromBlacklist;
    navigation.setParams({ isBlocked: false, ...(wasAsked && { showAnswerInvitation: true }) });
  });

  useRequestDone('updateContactRequests', ({ data, status }) => {
    if (!isMember(uuid)(data?.from) || status !== InvitationState.Accepted) return;
    navigation.setParams({ showAnswerInvitation: undefined, ...onceConnected });
  });

  return () => navigation.setParams(onceConnected);
}
