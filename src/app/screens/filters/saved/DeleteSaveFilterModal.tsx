/*
 * Asks for confirmation before a saved search is deleted. The red button sends a `deleteFilter`
 * answer with the id from the modal's params and closes the modal. No request is made here:
 * SavedFilterList listens for this modal's event and does the removal.
 */
import { BtnRed } from '@/app/components/button-shells';
import { BottomModalStyle } from '@/app/components/modals/layouts/BottomModalStyle';
import { BtnTextWhite } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import type { ModalComponentProps } from '@/app/modals/host/types';

import { useAnswer } from '../use-answer';

export function DeleteSaveFilterModal(modal: ModalComponentProps<'deleteSaveFilter'>) {
  const { getDico } = useDictionary();
  const answer = useAnswer(modal);
  return (
    <BottomModalStyle
      data={[getDico('description_advanced_15_search')]}
      title={getDico('description_advanced_14_search')}
    >
      <BtnRed
        onPress={() => answer({ action: 'deleteFilter', filterId: modal.params.filterId })}
        testID="btn-confirm-delete-filter"
      >
        <BtnTextWhite size={16}>{getDico('delete')}</BtnTextWhite>
      </BtnRed>
    </BottomModalStyle>
  );
}
