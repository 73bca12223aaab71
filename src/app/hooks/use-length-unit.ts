import { useSelector } from 'react-redux';

import { LengthUnit, selectLengthMetricUnit } from '@dmrdev/valtry';
import { isSelvane } from '@/app/constants/brand';

/** The unit of heights. The French brand knows only metres. */
export function useLengthUnit() {
  const own = useSelector(selectLengthMetricUnit);
  return isSelvane ? own : LengthUnit.Meter;
}
