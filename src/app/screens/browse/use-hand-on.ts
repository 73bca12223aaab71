import { useRef } from 'react';
import type { View } from 'react-native';

import { useDictionary } from '@/app/hooks/use-dictionary';
import { useOnChange } from '@/app/hooks/use-on-change';
import type { ScreenProps } from '@/app/navigation/routes';
import { handOn } from '@/platform/screen-frame';

import { BOOST, PRODUCTS } from './promos/products';

/** "Skip" and "Send" take their own buttons away: keys and a screen reader go on with who is next. */
export function useHandOn({ navigation, route }: ScreenProps<'Search'>) {
  const { uuid, guest, feedPromoType } = route.params ?? {};
  const { getDico } = useDictionary();
  const screen = useRef<View>(null);

  function nameShown() {
    if (feedPromoType) return getDico(PRODUCTS[feedPromoType].title, BOOST);
    const age = guest?.age && `${guest.age} ${getDico('years_old')}`;
    return [guest?.name, age].filter(Boolean).join(', ');
  }

  useOnChange(feedPromoType || uuid, (before) => {
    if (before && navigation.isFocused()) handOn(screen.current, nameShown());
  });
  return screen;
}
