import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { useSelector, useStore } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { useOnChange } from '@/app/hooks/use-on-change';
import { loadMissing } from '@/app/service/load-missing';

/**
 * At a start the member's own profile, which has a say in it, may come after the first press: the
 * last one that is kept here is answered then.
 */
export function useEarlyPress<Press extends object>(answer: (press: Press) => void) {
  const store = useStore<ApplicationState>();
  const navigation = useNavigation();
  const early = useRef<Press>(undefined);
  const knowsViewer = useSelector(({ monprofil }: ApplicationState) =>
    Boolean(monprofil.monprofil.uuid),
  );
  useOnChange(knowsViewer, () => {
    if (early.current && navigation.isFocused()) answer(early.current);
    early.current = undefined;
  });
  return {
    keep(press: Press) {
      early.current = press;
      loadMissing(store);
    },
    forget() {
      early.current = undefined;
    },
  };
}
