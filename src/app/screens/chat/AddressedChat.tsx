import { StackActions } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useSelector, useStore } from 'react-redux';

import {
  getMessages,
  selectIsPremium,
  selectIsWoman,
  selectMe,
  type ApplicationState,
} from '@dmrdev/valtry';
import { onOwnScreen } from '@/app/navigation/own-screen';
import type { ScreenProps } from '@/app/navigation/routes';
import { getOffersScreen } from '@/app/navigation/shortcuts';

import { ChatPlaceholder } from './ChatPlaceholder';

/** Undefined until the member's pass and the server's word on conversations are known. */
function selectMayOpen(state: ApplicationState): boolean | undefined {
  if (selectIsWoman(state) || selectIsPremium(state) || state.sharedInfo.premium) return true;
  const { isLoaded, linkable } = state.messages;
  return selectMe(state).uuid && isLoaded ? linkable : undefined;
}

/** Stands before a chat whose address was typed. It becomes the chat, or gives way to the offers. */
export function AddressedChat({ navigation, route }: ScreenProps<'Chat'>) {
  const store = useStore<ApplicationState>();
  const mayOpen = useSelector(selectMayOpen);
  const hasFailed = useSelector(({ messages }: ApplicationState) => Boolean(messages.error));
  const isWaiting = useSelector(({ offers }: ApplicationState) => offers.isFetching);

  const decide = useEffectEvent(() => {
    if (mayOpen) navigation.setParams({ isAddressed: undefined });
    else if (mayOpen === false && !isWaiting)
      onOwnScreen({ navigation, route }, StackActions.replace(getOffersScreen(store.getState())));
  });
  useEffect(() => decide(), [mayOpen, isWaiting]);

  return <ChatPlaceholder hasFailed={hasFailed} onRetry={() => store.dispatch(getMessages())} />;
}
