import { useDispatch } from 'react-redux';

import { getMissingOffers } from '@dmrdev/valtry';

import { Failure } from '@/app/components/failure/Failure';

export function OffersFailure() {
  const dispatch = useDispatch();
  return <Failure onRetry={() => dispatch(getMissingOffers())} />;
}
