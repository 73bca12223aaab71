/*
 * Fills the general confirm dialog with the texts for ending a connection. There is one red button
 * and no cancel link, so the close button, which stays because `closeIcon` isn't passed, is the
 * visible way out.
 */
import { useDictionary } from '@/app/hooks/use-dictionary';

import { PrimaryText } from '../../text';
import { ConfirmModal } from './ConfirmModal';

interface ConfirmEndConnectionProps {
  visible: boolean;
  onDismiss: () => void;
  /**
   * Called on the red button; `visible` has to be turned off by the owner afterwards.
   */
  onSubmit: () => void;
}

/** Asked in a chat and on a profile alike. */
export function ConfirmEndConnection(props: ConfirmEndConnectionProps) {
  const { getDico } = useDictionary();
  return (
    <ConfirmModal
      {...props}
      hideCancelBtn
      redConfirm
      submitBtnText={getDico('delete_connection_confirm')}
      submitBtnTextStyle={{ textTransform: 'uppercase' }}
      verticalBtn
    >
      <PrimaryText lineHeight={24} textAlign="center">
        {getDico('delete_connection_confirm_description')}
      </PrimaryText>
    </ConfirmModal>
  );
}
