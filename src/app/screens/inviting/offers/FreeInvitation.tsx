import { useSelector } from 'react-redux';

import { BottomModalStyle } from '@/app/components/modals/layouts/BottomModalStyle';
import { useDictionary } from '@/app/hooks/use-dictionary';
import type { ModalComponentProps } from '@/app/modals/host/types';
import { getDailyInvitations } from '@/app/modals/queue/rules';

export function FreeInvitation({ onDismiss }: ModalComponentProps<'freeInvitation'>) {
  const { getDico } = useDictionary();
  const number = useSelector(getDailyInvitations);
  return (
    <BottomModalStyle
      data={[getDico('number_free_invitation_description', { number })]}
      onPrimaryPress={() => onDismiss()}
      primaryBtnText={getDico('discover_the_profiles')}
      title={`${getDico('number_free_invitation', { number })}🎉`}
    />
  );
}
