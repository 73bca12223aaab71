import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { getProfil, useReduxStoreEventListener, type DeletedThread } from '@dmrdev/valtry';
import { Centered, Failure, LoadingMaterialIndicator } from '@/app/components';
import { widthPercentageToDP } from '@/app/helpers';
import type { ScreenProps } from '@/app/navigation/routes';
import { STYLES } from '@/app/theme';

import { ChatContext } from './chat-context';
import { ChatBackground } from './ChatBackground';
import { Conversation } from './Conversation';
import { useChatModals } from './dialogs/use-chat-modals';
import { HeaderPlaceholder } from './header/HeaderPlaceholder';
import { showThreadList } from './use-chat-actions';
import { useChatState } from './use-chat-state';

type ChatParams = ScreenProps<'Chat'>['route']['params'];

/** The conversation with one partner. A notification may put another in its place. */
export function Chat({ route }: ScreenProps<'Chat'>) {
  const uuid = Number(route.params?.uuid) || 0;
  useEffect(() => {
    if (!uuid) showThreadList();
  }, [uuid]);
  // A conversation with somebody else goes whenever that member hides from this one.
  useReduxStoreEventListener('deleteMessagesSuccess', ({ ids }: { ids: DeletedThread[] }) => {
    if (ids.some((thread) => Number(thread.uuid) === uuid)) showThreadList();
  });

  return (
    <View style={styles.screen} testID="screen-Chat">
      <ChatBackground />
      {uuid > 0 && <ChatWith key={uuid} {...route.params} uuid={uuid} />}
    </View>
  );
}

function ChatWith({ uuid, threadId: namedThread, guest }: ChatParams) {
  const { threadId, partner, me, rights, messages, requirePhoto, isInSight } = useChatState({
    uuid,
    threadId: namedThread,
    guest,
  });
  const { openDialog, ...modals } = useChatModals();
  const [isRecordingVoice, setIsRecordingVoice] = useState(false);

  if (!partner || !me.uuid) return <Loading uuid={uuid} />;
  return (
    <ChatContext value={{ uuid, threadId, partner, me, rights, isRecordingVoice, openDialog }}>
      <Conversation
        isInSight={isInSight}
        messages={messages}
        modals={modals}
        onRecording={setIsRecordingVoice}
        requirePhoto={requirePhoto}
      />
    </ChatContext>
  );
}

function Loading({ uuid }: { uuid: number }) {
  const dispatch = useDispatch();
  const [hasFailed, setHasFailed] = useState(false);
  useReduxStoreEventListener('profilFail', () => setHasFailed(true));

  function retry() {
    setHasFailed(false);
    dispatch(getProfil({ uuid }));
  }

  return (
    <>
      <HeaderPlaceholder />
      {hasFailed ? (
        <Failure onRetry={retry} />
      ) : (
        <Centered style={styles.screen}>
          <LoadingMaterialIndicator color={STYLES.GREEN_400} size={widthPercentageToDP(100 / 7)} />
        </Centered>
      )}
    </>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
