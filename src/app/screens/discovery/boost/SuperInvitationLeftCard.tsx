/*
 * Shows how many super invitations the member has left, under the super like unit for a woman.
 */
import { useSelector } from 'react-redux';

import { selectIsWoman, selectMe, toNumber } from '@dmrdev/valtry';

import { CountLeft, ExtraCard } from './ExtraCard';

export function SuperInvitationLeftCard() {
  const count = toNumber(useSelector(selectMe).superInvitationRemain);
  const unit = useSelector(selectIsWoman) ? 'unit_super_like' : 'unit_super_invitation';
  // Written this way, the check catches NaN as well.
  if (!(count > 0)) return null;
  return (
    <ExtraCard>
      <CountLeft count={count} isColumn unit={unit} />
    </ExtraCard>
  );
}
