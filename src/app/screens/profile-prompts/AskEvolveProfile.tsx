/*
 * Shows a short prompt whose button leads on to the profileEvolve modal. Both ways of leaving go
 * through onDismiss, but only the button opens the questions.
 */
import { IconInBox } from '@/app/components/containers';
import { InfoModalStyle } from '@/app/components/modals/layouts/InfoModalStyle';
import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconBell } from '@/app/icons/navigation';
import type { ModalComponentProps } from '@/app/modals/host/types';
import { STYLES } from '@/app/theme';

/** Invites the member to answer the questions that are still open. */
export function AskEvolveProfile({
  showModal,
  onDismiss,
}: ModalComponentProps<'askEvolveProfile'>) {
  const { getDico } = useDictionary();
  return (
    <InfoModalStyle
      btnText="fill"
      headIcon={
        <IconInBox>
          <IconBell color={STYLES.GOLD_500} size={42} />
        </IconInBox>
      }
      onDismiss={onDismiss}
      onPress={() => {
        // The next modal is requested while this one is still open, and this one is dismissed
        // within the same press. InfoModalStyle's own onDismiss skips the first call, so closing
        // the prompt asks nothing.
        showModal('profileEvolve');
        onDismiss();
      }}
      showAction
      title={getDico('optimize_your_profile')}
    >
      <PrimaryText lineHeight={20} size={14} textAlign="center">
        {getDico('we_added_new_fields_complete_them_match')}
      </PrimaryText>
    </InfoModalStyle>
  );
}
