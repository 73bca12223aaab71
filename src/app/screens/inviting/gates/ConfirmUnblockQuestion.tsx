import { IconInCircleBox } from '@/app/components/containers';
import { InfoModalStyle } from '@/app/components/modals/layouts/InfoModalStyle';
import { PlainButton } from '@/app/components/modals/layouts/PlainButton';
import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconPencil } from '@/app/icons/photos';
import type { ModalComponentProps } from '@/app/modals/host/types';
import { NavigationService } from '@/app/navigation/navigation-service';
import { LIGHT_COLORS } from '@/app/theme';

const ANSWERS_NEEDED = 3;

/** Others' answers are for members who give some of their own. */
export function ConfirmUnblockQuestion({
  onDismiss,
}: ModalComponentProps<'confirmUnblockQuestion'>) {
  const { getDico } = useDictionary();
  return (
    <InfoModalStyle
      btnTestID="submit"
      btnText="i_answer"
      headIcon={
        <IconInCircleBox color={LIGHT_COLORS.GREEN_050} size={96}>
          <IconPencil />
        </IconInCircleBox>
      }
      onDismiss={onDismiss}
      onPress={() => onDismiss(() => NavigationService.navigate('EditMyProfile'))}
      showAction
      SubButton={<PlainButton onPress={() => onDismiss()} testID="btn-cancel" text="not_now" />}
      title={getDico('unlock_answers_from_others')}
    >
      <PrimaryText lineHeight={24} textAlign="center">
        {getDico('unlock_answers_from_others_description', { count: ANSWERS_NEEDED })}
      </PrimaryText>
    </InfoModalStyle>
  );
}
