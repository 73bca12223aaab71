import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { shallowEqual, useSelector, useStore } from 'react-redux';

import {
  enterChat,
  getInsultWords,
  isMember,
  leaveChat,
  selectCanSend,
  toNumber,
  WOMAN,
  type ApplicationState,
  type Id,
  type MessageDetail,
} from '@dmrdev/valtry';
import { useAppState } from '@/app/hooks/app-state';

import type { Partner } from './chat-context';

const NONE: MessageDetail[] = [];

/** The newest first. */
export const selectMessages = ({ cache }: ApplicationState, uuid: number) =>
  cache.precacheMessageDetail[uuid]?.messages ?? NONE;

function findPartner(state: ApplicationState, uuid: number, guest?: Partner) {
  const isThem = (member?: Partner | null) => isMember(uuid)(member);
  const cached = state.cache.precacheMessageDetail[uuid]?.you;
  const viewed = state.profil.profil;
  return (isThem(cached) && cached) || guest || (isThem(viewed) && viewed) || undefined;
}

const selectWriter = ({ monprofil: { monprofil }, sharedInfo }: ApplicationState) => ({
  uuid: toNumber(monprofil.uuid || sharedInfo.uuid),
  name: monprofil.name || sharedInfo.name || '',
});

interface ChatRoute {
  uuid: number;
  threadId?: Id;
  guest?: Partner;
}

/** What is known of the conversation with one partner; loads what isn't. */
export function useChatState({ uuid, threadId: namedThread, guest }: ChatRoute) {
  const store = useStore<ApplicationState>();
  const messages = useSelector((state: ApplicationState) => selectMessages(state, uuid));
  const partner = useSelector((state: ApplicationState) => findPartner(state, uuid, guest));
  const rights = useSelector((state: ApplicationState) => selectCanSend(state, uuid));
  const me = useSelector(selectWriter, shallowEqual);
  const hasPhoto = useSelector(({ monprofil, sharedInfo }: ApplicationState) =>
    Boolean(monprofil.monprofil.thumbnail || sharedInfo.thumbnail),
  );
  const isFocused = useIsFocused();
  const isInSight = useAppState() === 'active' && isFocused;

  // A first message gives the conversation its thread, once the server has taken it.
  const listedThread = useSelector(
    (state: ApplicationState) => state.messages.data.find(({ user }) => isMember(uuid)(user))?.id,
  );
  const threadId =
    toNumber(namedThread) ||
    messages.find(({ options }) => !options?.sending)?.threadId ||
    listedThread ||
    0;

  // Accepting an invitation opens the chat at once, before the server has made the conversation.
  const isAnswering = useSelector(
    (state: ApplicationState) => state.updateContactRequests.isFetching,
  );

  const loadWhatIsMissing = useEffectEvent(() => {
    if (!store.getState().insultWords.data) store.dispatch(getInsultWords());
  });
  useEffect(() => loadWhatIsMissing(), []);

  const enter = useEffectEvent(() => store.dispatch(enterChat(threadId, uuid)));
  useEffect(() => {
    if (!isInSight) return;
    enter();
    return () => void store.dispatch(leaveChat(uuid));
  }, [isInSight, isAnswering, store, uuid]);

  // Conversations may not tell it: then the word of her profile holds, from which the chat was opened.
  const acceptsOnlyPhotos =
    partner?.entity === WOMAN && Boolean(partner.onlyPicture ?? guest?.onlyPicture);
  return {
    threadId,
    messages,
    partner,
    rights,
    me,
    isInSight,
    /** Who opened the chat knew of no thread; an address says nothing about it. */
    isUnbegun: namedThread !== undefined && !toNumber(namedThread) && !threadId,
    /** She reads first messages only from members who show themselves. */
    requirePhoto: !messages.length && acceptsOnlyPhotos && !hasPhoto,
  };
}

export const useIsLoadingMessages = () =>
  useSelector(({ messageDetail }: ApplicationState) => messageDetail.isFetching);
