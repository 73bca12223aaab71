import { useSelector } from 'react-redux';

import { selectIsMan } from '@dmrdev/valtry';
import { IconInCircleBox } from '@/app/components/containers';
import { BottomModalStyle } from '@/app/components/modals/layouts/BottomModalStyle';
import { useDictionary } from '@/app/hooks/use-dictionary';
import IconHeart from '@/app/icons/IconHeart';
import type { ModalComponentProps } from '@/app/modals/host/types';
import { NavigationService } from '@/app/navigation/navigation-service';

const openAnswers = () => NavigationService.navigate('EditMyProfile', { openIcebreaker: true });

/** The other member only takes reactions from those who have answered some questions. */
export function IcebreakerGating({ onDismiss }: ModalComponentProps<'icebreakerGating'>) {
  const { getDico } = useDictionary();
  const isMan = useSelector(selectIsMan);
  return (
    <BottomModalStyle
      data={[
        getDico(isMan ? 'icebreaker_gating_description' : 'icebreaker_gating_description_female'),
      ]}
      icon={
        <IconInCircleBox size={80}>
          <IconHeart height={40} isFull width={40} />
        </IconInCircleBox>
      }
      onPrimaryPress={() => onDismiss(openAnswers)}
      onSecondaryPress={() => onDismiss()}
      primaryBtnText={getDico('icebreaker_gating_answer_now')}
      secondaryBtnText={getDico('not_now')}
      title={getDico('icebreaker_gating_title')}
    />
  );
}
