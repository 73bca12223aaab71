/*
 * Shows a window that names the benefit of the advanced filters and offers the way to payment. The
 * button answers with goToPayment, while dismissing just calls the modal's own onDismiss. Nothing
 * is opened from here: whoever listens for the modal's answer has to lead on to the offers.
 */
import { InfoModalStyle } from '@/app/components/modals/layouts/InfoModalStyle';
import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconNonPremium } from '@/app/icons/illustrations/invitations';
import type { ModalComponentProps } from '@/app/modals/host/types';

import { shared } from '../styles';
import { useAnswer } from '../use-answer';

/** Tells a member without a pass what the advanced filters are good for. */
export function AdvanceFilterPaymentRequireModal(
  modal: ModalComponentProps<'advanceFilterPaymentRequire'>,
) {
  const { getDico } = useDictionary();
  // Bound to this modal's props, so the answer belongs to the window that was opened.
  const answer = useAnswer(modal);
  return (
    <InfoModalStyle
      btnTestID="btn-advance-filter-go-payment"
      btnText="go"
      headIcon={<IconNonPremium />}
      onDismiss={modal.onDismiss}
      onPress={() => answer({ action: 'goToPayment' })}
      showAction
      title={getDico('hyper_targeted_search')}
      titleStyle={shared.display}
    >
      <PrimaryText lineHeight={24} textAlign="center">
        {getDico('these_advanced_filters_help_you_find_those_who_truly_match_your_life_plan')}
      </PrimaryText>
    </InfoModalStyle>
  );
}
