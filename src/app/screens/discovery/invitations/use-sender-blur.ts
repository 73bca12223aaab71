import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';

export const useIsPremium = () =>
  useSelector((state: ApplicationState) => Boolean(state.monprofil.monprofil.premium));

/** Who sent an invitation shows clearly to members with a pass. */
export const useSenderBlur = () => (useIsPremium() ? 0 : 4);
