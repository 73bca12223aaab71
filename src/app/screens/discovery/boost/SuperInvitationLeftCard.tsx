import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { useDictionary } from '@/app/hooks';

import { CountLeft, ExtraCard } from './ExtraCard';

export function SuperInvitationLeftCard() {
  const { getDico } = useDictionary();
  const { superInvitationRemain, entity } = useSelector(
    (state: ApplicationState) => state.monprofil.monprofil,
  );
  const count = Number(superInvitationRemain);
  if (!(count > 0)) return null;
  const unit = entity === 2 ? 'title_4_super_invitation' : 'title_3_super_invitation';
  return (
    <ExtraCard>
      <CountLeft count={count} unit={getDico(unit)} />
    </ExtraCard>
  );
}
