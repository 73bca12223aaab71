import { useSelector } from 'react-redux';

import { selectMe } from '@dmrdev/valtry';

import { CountLeft, ExtraCard } from './ExtraCard';

export function SuperInvitationLeftCard() {
  const { superInvitationRemain, entity } = useSelector(selectMe);
  const count = Number(superInvitationRemain);
  if (!(count > 0)) return null;
  const unit = entity === 2 ? 'unit_super_like' : 'unit_super_invitation';
  return (
    <ExtraCard>
      <CountLeft count={count} unit={unit} />
    </ExtraCard>
  );
}
