import { useSelector } from 'react-redux';

import { selectIsPremium } from '@dmrdev/valtry';

/** Who sent an invitation shows clearly to members with a pass. */
export const useSenderBlur = () => (useSelector(selectIsPremium) ? 0 : 4);
