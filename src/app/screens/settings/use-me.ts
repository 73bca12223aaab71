import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';

/** The member's own profile; it has no `uuid` until it is loaded. */
export const useMe = () => useSelector((state: ApplicationState) => state.monprofil.monprofil);
