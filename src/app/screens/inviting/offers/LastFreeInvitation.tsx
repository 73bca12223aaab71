import { useStore } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { BottomModalStyle } from '@/app/components/modals/layouts/BottomModalStyle';
import { useDictionary } from '@/app/hooks/use-dictionary';
import type { ModalComponentProps } from '@/app/modals/host/types';
import { openOffers } from '@/app/navigation/shortcuts';

export function LastFreeInvitation({ onDismiss }: ModalComponentProps<'lastFreeInvitation'>) {
  const { getDico } = useDictionary();
  const store = useStore<ApplicationState>();

  function subscribe() {
    const state = store.getState();
    if (state.offers.isFetching) return;
    onDismiss();
    openOffers(state);
  }

  return (
    <BottomModalStyle
      data={[
        getDico(
          'invitations_refresh_daily_noon_upgrade_premium_unlimited_invitations_without_waiting',
        ),
      ]}
      onPrimaryPress={subscribe}
      primaryBtnText={getDico('description_edit_66_my_profile')}
      title={`${getDico('last_free_invitation')}✨`}
    />
  );
}
