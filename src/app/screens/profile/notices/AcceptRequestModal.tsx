/*
 * Asks the member to confirm that they accept an invitation, with a main button to accept and chat
 * and a second one to answer later. It neither sends anything nor closes itself: each button only
 * reports the choice through onAccept, and the owner changes visible.
 */
import { StyleSheet } from 'react-native';

import { RoundBtn } from '@/app/components/button-shells';
import { CenterInfoModal } from '@/app/components/modals/shells/CenterInfoModal';
import { BtnText, PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconAcceptInvitation } from '@/app/icons/illustrations/invitations';
import { SPACING, STYLES } from '@/app/theme';

interface AcceptRequestModalProps {
  visible: boolean;
  onDismiss: () => void;
  /** Both buttons accept; one leaves the conversation for later. The owner closes the dialog. */
  onAccept: (isForLater?: boolean) => void;
}

/**
 * Both presses are wrapped so that onAccept gets just what is meant here: nothing from the main
 * button, true from the second. Passed on directly, it could take a press event for isForLater,
 * and a truthy event would mean later.
 */
export function AcceptRequestModal({ visible, onDismiss, onAccept }: AcceptRequestModalProps) {
  const { getDico } = useDictionary();
  return (
    <CenterInfoModal
      btnTestID="accept-and-chat"
      btnText="accept"
      icon={<IconAcceptInvitation />}
      onDismiss={onDismiss}
      onPress={() => onAccept()}
      SubButton={
        <RoundBtn onPress={() => onAccept(true)} style={styles.later} testID="answer-later">
          <BtnText>{getDico('answer_later')}</BtnText>
        </RoundBtn>
      }
      visible={visible}
    >
      <PrimaryText lineHeight={24} style={styles.text} textAlign="center">
        {getDico('continue_to_start_conversation')}
      </PrimaryText>
    </CenterInfoModal>
  );
}

const styles = StyleSheet.create({
  text: { marginTop: SPACING.SPACE_16 },
  later: {
    alignSelf: 'stretch',
    marginTop: 15,
    borderWidth: 1,
    borderColor: STYLES.NEUTRAL_BLUE_200,
  },
});
