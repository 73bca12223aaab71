import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/**
 * Called when this screen's arrow, the back key or a browser's Back leads away from it. True: it
 * doesn't, and what the callback did instead counts.
 */
export function useWayBack(onBack: () => boolean) {
  const navigation = useNavigation();
  const handleBack = useEffectEvent(onBack);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        const { type, target } = event.data.action;
        // A browser goes back by one screen, or puts a state of its history in place.
        const isBack = type === 'GO_BACK' || (type === 'RESET' && target);
        if (isBack && handleBack()) event.preventDefault();
      }),
    [navigation],
  );
}
