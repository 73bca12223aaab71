/*
 * Shows a sheet of three lines about the daily free invitations, under a title that names who
 * received the first one. The allowance comes from the store, and the main button does the same as
 * dismissing.
 */
import { useSelector } from 'react-redux';

import { BottomInfoModal } from '@/app/components/modals/shells/BottomInfoModal';
import { capitalize } from '@/app/helpers/text';
import { useDictionary, useLocale } from '@/app/hooks/use-dictionary';
import { getDailyInvitations } from '@/app/modals/queue/rules';

interface BenefitInvitationProps {
  visible: boolean;
  /** Who has received the invitation. */
  username: string;
  onDismiss: () => void;
}

/** Follows a member's first invitation, and explains the free ones of each day. */
export function BenefitInvitation({ visible, username, onDismiss }: BenefitInvitationProps) {
  const { getDico } = useDictionary();
  // Lower-casing depends on the language, for instance for the Turkish I, so the button text uses
  // the member's locale.
  const locale = useLocale();
  // What is left today is this allowance less the invitation just sent: 5 gives 4, while 0 stays 0
  // and never turns into -1.
  const daily = useSelector(getDailyInvitations);
  return (
    <BottomInfoModal
      data={[
        getDico('every_day_receive_number_free_invitations', { number: daily }),
        getDico('invitations_not_cumulate'),
        getDico('you_have_number_left_today_dont_miss_them', { number: Math.max(0, daily - 1) }),
      ]}
      onDismiss={onDismiss}
      onPrimaryPress={onDismiss}
      primaryBtnText={capitalize(getDico('discovery_other_document').toLocaleLowerCase(locale))}
      title={`${getDico('name_received_first_invitation', { name: username })}🥳`}
      visible={visible}
    />
  );
}
