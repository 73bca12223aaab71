import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector, useStore } from 'react-redux';

import {
  deleteServiceMessage,
  getServiceMessages,
  readServiceMessage,
  sameId,
  updateStatistic,
  useReduxStoreEventListener,
  type ApplicationState,
  type Id,
  type ServiceMessage as Message,
} from '@dmrdev/valtry';
import { Row } from '@/app/components/containers';
import { DefaultHeader } from '@/app/components/headers/DefaultHeader';
import { BottomOptionsModal } from '@/app/components/modals/dialogs/BottomOptionsModal';
import { Name } from '@/app/components/text';
import { LoadingOverlay } from '@/app/components/waiting/LoadingOverlay';
import { getAppname } from '@/app/constants/brand';
import { CONSTANTS } from '@/app/constants/links';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconLogoNoText } from '@/app/icons/brand';
import type { ScreenProps } from '@/app/navigation/routes';
import { openTab } from '@/app/navigation/shortcuts';
import { STYLES } from '@/app/theme';
import { FlashList, type FlashListRef } from '@/platform/list';

import { ServiceMessageRow } from './ServiceMessageRow';

const FRONT_END = CONSTANTS.WEBAPP_TYPE_ANDROID;
const HALF_IN_SIGHT = { itemVisiblePercentThreshold: 50 };

/** What the service itself has written to the member. */
export function ServiceMessage({ navigation, route }: ScreenProps<'ServiceMessage'>) {
  const { dispatch, getState } = useStore<ApplicationState>();
  const { getDico } = useDictionary();
  const { bottom } = useSafeAreaInsets();
  const messages = useSelector((state: ApplicationState) => state.messages.serviceMessages);
  const isLoading = useSelector(({ monprofil }: ApplicationState) => monprofil.isFetching);
  const [chosen, setChosen] = useState<Message>();

  // A page that is opened anew has yet to learn whether there are any.
  const [isAwaited, setIsAwaited] = useState(!messages.length);
  useEffect(() => {
    if (isAwaited) dispatch(getServiceMessages(FRONT_END));
  }, [dispatch, isAwaited]);
  function endWait() {
    if (!isAwaited) return;
    setIsAwaited(false);
    if (!getState().messages.serviceMessages.length) openTab('Messages');
  }
  useReduxStoreEventListener('serviceMessagesSuccess', endWait);
  useReduxStoreEventListener('serviceMessagesFail', endWait);

  const marked = useRef(new Set<Id>());
  function markRead({ id = 0, readedAt }: Message) {
    if (readedAt || marked.current.has(id)) return;
    marked.current.add(id);
    dispatch(readServiceMessage(id, FRONT_END));
    dispatch(updateStatistic('messageService'));
  }

  const list = useRef<FlashListRef<Message>>(null);
  const [isDrawn, setIsDrawn] = useState(false);
  const wanted = messages.findIndex(({ id }) => sameId(id, route.params?.scrollToId));
  useEffect(() => {
    if (!isDrawn || wanted < 0) return;
    void list.current?.scrollToIndex({ index: wanted, animated: true, viewPosition: 1 });
    navigation.setParams({ scrollToId: undefined });
  }, [isDrawn, navigation, wanted]);

  function begin() {
    setIsDrawn(true);
    // It may be too long ever to be half in sight.
    if (messages.length) markRead(messages[0]);
  }

  function remove() {
    setChosen(undefined);
    if (chosen?.id) dispatch(deleteServiceMessage(chosen.id, FRONT_END));
  }

  return (
    <View style={styles.screen} testID="screen-ServiceMessage">
      <DefaultHeader
        middle={
          <Row style={styles.sender}>
            <IconLogoNoText color={STYLES.GREEN_500} height={32} width={32} />
            <Name accessibilityRole="header">{getDico('app_team', { appName: getAppname() })}</Name>
          </Row>
        }
        right={null}
      />
      <FlashList
        ref={list}
        contentContainerStyle={{ paddingBottom: bottom || 16 }}
        data={messages}
        keyExtractor={({ id }) => String(id)}
        onLoad={begin}
        onViewableItemsChanged={({ viewableItems }) =>
          viewableItems.forEach(({ item }) => item && markRead(item))
        }
        renderItem={({ item }) => <ServiceMessageRow message={item} onShowOptions={setChosen} />}
        viewabilityConfig={HALF_IN_SIGHT}
      />
      <BottomOptionsModal
        getDico={getDico}
        onDismiss={() => setChosen(undefined)}
        options={[{ label: getDico('delete'), isRed: true, onAction: remove }]}
        visible={Boolean(chosen)}
      />
      <LoadingOverlay visible={isLoading || isAwaited} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: STYLES.SAPPHIRE_100 },
  sender: { gap: 8 },
});
