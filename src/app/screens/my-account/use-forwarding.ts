import { useIsFocused } from '@react-navigation/native';
import { useDispatch } from 'react-redux';

import { showBuyBoostModal } from '@dmrdev/valtry';
import { useOnValue } from '@/app/hooks';
import type { ScreenProps } from '@/app/navigation';

const TARGETS = new Map<string, 'EditMyProfile' | 'EditMyDesires'>([
  ['edit-profile', 'EditMyProfile'],
  ['edit-age-filter', 'EditMyDesires'],
  ['edit-pays-filter', 'EditMyDesires'],
]);

/** A link can ask the tab for an editor or for the boost offer. Each wish is granted once. */
export function useForwarding({ navigation, route }: ScreenProps<'MyAccount'>) {
  const dispatch = useDispatch();
  const { hash = '', showBoost } = route.params ?? {};
  const isBoostDue = useIsFocused() && showBoost;

  useOnValue(hash, () => {
    const target = TARGETS.get(hash);
    if (!target) return;
    navigation.setParams({ hash: undefined });
    navigation.navigate(target);
  });
  useOnValue(isBoostDue, () => {
    if (!isBoostDue) return;
    navigation.setParams({ showBoost: undefined });
    dispatch(showBuyBoostModal());
  });
}
