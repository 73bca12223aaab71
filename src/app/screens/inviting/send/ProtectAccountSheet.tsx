/*
 * Presents a bottom modal with a shield, a title, an explanation and one button. It holds no
 * state: the parent decides through visible whether it shows, and both the button and the modal's
 * own dismissal only ask the parent to change that.
 */
import { StyleSheet, View } from 'react-native';

import { CardButton } from '@/app/components/modals/layouts/CardButton';
import { BottomModal } from '@/app/components/modals/shells/BottomModal';
import { BaseText, Heading, PrimaryText } from '@/app/components/text';
import { splitTitleBold } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconShield } from '@/app/icons/illustrations/subscription';
import { SPACING, STYLES } from '@/app/theme';

interface ProtectAccountSheetProps {
  visible: boolean;
  onDismiss: () => void;
  /**
   * Handed to the modal as onModalHide, apart from onDismiss, so that the parent can act on the
   * hiding itself and not on the request for it.
   */
  onGone: () => void;
}

/** Says why a message with contact details wasn't sent. */
export function ProtectAccountSheet({ visible, onDismiss, onGone }: ProtectAccountSheetProps) {
  const { getDico } = useDictionary();
  // Pieces 1 and 3 of the split description get the stressed font, so a translation must keep its
  // stressed words in those places.
  return (
    <BottomModal onDismiss={onDismiss} onModalHide={onGone} showClose visible={visible}>
      <View style={styles.column} testID="protect-account-sheet">
        <IconShield />
        <Heading textAlign="center">{getDico('protect_account_title')}</Heading>
        <PrimaryText lineHeight={24} textAlign="center">
          {splitTitleBold(getDico('protect_account_description')).map((words, i) => (
            <BaseText key={i} style={(i === 1 || i === 3) && styles.stressed}>
              {words}
            </BaseText>
          ))}
        </PrimaryText>
        <CardButton onPress={onDismiss} style={styles.button} text="i_report_message" />
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: SPACING.SPACE_16 },
  stressed: { fontFamily: STYLES.FONT_WORKSANS_M },
  button: { marginVertical: SPACING.SPACE_16 },
});
