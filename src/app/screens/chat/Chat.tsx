import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getProfil, isMember, toNumber, useReduxStoreEventListener } from '@dmrdev/valtry';
import { useOwnRequest } from '@/app/hooks/use-own-request';
import type { ScreenProps } from '@/app/navigation/routes';

import { ChatContext } from './chat-context';
import { AddressedChat } from './AddressedChat';
import { ChatBackground } from './ChatBackground';
import { Conversation } from './Conversation';
import { useChatModals } from './dialogs/use-chat-modals';
import { ChatPlaceholder } from './ChatPlaceholder';
import { showThreadList } from './use-chat-actions';
import { useChatState } from './use-chat-state';

type ChatParams = ScreenProps<'Chat'>['route']['params'];

/** The conversation with one partner. A notification may put another in its place. */
export function Chat({ navigation, route }: ScreenProps<'Chat'>) {
  const uuid = toNumber(route.params?.uuid);
  useEffect(() => {
    if (!uuid) showThreadList();
  }, [uuid]);
  // A conversation with somebody else goes whenever that member hides from this one.
  useReduxStoreEventListener('deleteMessagesSuccess', ({ ids }) => {
    if (ids.some(isMember(uuid))) showThreadList();
  });

  return (
    <View style={styles.screen} testID="screen-Chat">
      <ChatBackground />
      {uuid > 0 &&
        (route.params.isAddressed ? (
          <AddressedChat navigation={navigation} route={route} />
        ) : (
          <ChatWith key={uuid} {...route.params} uuid={uuid} />
        ))}
    </View>
  );
}

function ChatWith({ uuid, threadId: namedThread, guest }: ChatParams & { uuid: number }) {
  const state = useChatState({ uuid, threadId: namedThread, guest });
  const { threadId, isUnbegun, partner, me, rights, messages, requirePhoto, isInSight } = state;
  const { openDialog, ...modals } = useChatModals();
  const [isRecordingVoice, setIsRecordingVoice] = useState(false);

  if (!partner || !me.uuid) return <Loading isKnown={Boolean(partner)} uuid={uuid} />;
  return (
    <ChatContext
      value={{ uuid, threadId, isUnbegun, partner, me, rights, isRecordingVoice, openDialog }}
    >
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

function Loading({ uuid, isKnown }: { uuid: number; isKnown: boolean }) {
  const { send } = useOwnRequest('profil');
  const [hasFailed, setHasFailed] = useState(false);

  const load = () =>
    void send(getProfil({ uuid })).then(({ error }) => setHasFailed(Boolean(error)));
  const begin = useEffectEvent(() => !isKnown && load());
  useEffect(() => void begin(), []);

  function retry() {
    setHasFailed(false);
    load();
  }

  return <ChatPlaceholder hasFailed={hasFailed} onRetry={retry} />;
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
