import { IconInCircleBox, InfoModalStyle, PlainButton, PrimaryText } from '@/app/components';
import { useDictionary } from '@/app/hooks';
import { IconPencil } from '@/app/icons';
import type { ModalComponentProps } from '@/app/modals';
import { NavigationService } from '@/app/navigation';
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
