import { BottomModalStyle, BtnRed, BtnTextWhite } from '@/app/components';
import { useDictionary } from '@/app/hooks';
import type { ModalComponentProps } from '@/app/modals';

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
