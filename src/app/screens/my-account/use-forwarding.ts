import { useIsFocused } from '@react-navigation/native';
import { useDispatch, useSelector } from 'react-redux';

import { hasBoost, selectMe, showBuyBoostModal } from '@dmrdev/valtry';
import { useOnValue } from '@/app/hooks/use-on-change';
import type { ScreenProps } from '@/app/navigation/routes';

const TARGETS = new Map<string, 'EditMyProfile' | 'EditMyDesires'>([
  ['edit-profile', 'EditMyProfile'],
  ['edit-age-filter', 'EditMyDesires'],
  ['edit-pays-filter', 'EditMyDesires'],
]);

/** A link can ask the tab for an editor or for the boost offer. Each wish is granted once. */
export function useForwarding({ navigation, route }: ScreenProps<'MyAccount'>) {
  const dispatch = useDispatch();
  const { hash = '', showBoost } = route.params ?? {};
  const me = useSelector(selectMe);
  const isBoostDue = useIsFocused() && showBoost && Boolean(me.uuid);

  useOnValue(hash, () => {
    const target = TARGETS.get(hash);
    if (!target) return;
    navigation.setParams({ hash: undefined });
    navigation.navigate(target);
  });
  useOnValue(isBoostDue, () => {
    if (!isBoostDue) return;
    navigation.setParams({ showBoost: undefined });
    // The tab itself shows the boosts that are left, and starts them.
    if (!hasBoost(me)) dispatch(showBuyBoostModal());
  });
}
