import { StyleSheet, View } from 'react-native';

import { CenterModal } from '@/app/components/modals/shells/CenterModal';
import { PrimaryText } from '@/app/components/text';
import { capitalize } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { isDarkMode, SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

interface ConfirmAgeProps {
  visible: boolean;
  age: number;
  onCancel: () => void;
  onConfirm: () => void;
}

/** An age can't be changed later, so the member is asked once more. */
export function ConfirmAge({ visible, age, onCancel, onConfirm }: ConfirmAgeProps) {
  const { getDico } = useDictionary();
  return (
    <CenterModal disabledOutsideModal onDismiss={onCancel} visible={visible}>
      <View style={styles.card}>
        <View style={styles.texts}>
          <PrimaryText
            accessibilityRole="header"
            fontFamily={STYLES.FONT_WORKSANS_SB}
            size={20}
            textAlign="center"
          >
            {getDico('you_are_years_old', { number: age })}
          </PrimaryText>
          <PrimaryText lineHeight={20} size={14} textAlign="center">
            {getDico('we_advise_you_to_indicate_your_true_age_once_saved_it_cannot_be_changed')}
          </PrimaryText>
        </View>
        <View style={styles.buttons}>
          <Touchable onPress={onCancel} style={styles.button} testID="correct-button">
            <PrimaryText color={STYLES.GREEN_500} size={17}>
              {getDico('i_correct')}
            </PrimaryText>
          </Touchable>
          <Touchable
            onPress={onConfirm}
            style={[styles.button, styles.second]}
            testID="confirm-button"
          >
            <PrimaryText color={STYLES.GREEN_500} fontFamily={STYLES.FONT_WORKSANS_SB} size={17}>
              {capitalize(getDico('to_confirm'))}
            </PrimaryText>
          </Touchable>
        </View>
      </View>
    </CenterModal>
  );
}

const borderColor = isDarkMode ? STYLES.NEUTRAL_BLUE_200 : 'rgba(60, 60, 67, 0.36)';

const styles = StyleSheet.create({
  card: { alignSelf: 'center', width: 270, borderRadius: 14, backgroundColor: STYLES.WHITE },
  texts: { gap: SPACING.SPACE_8, padding: 20 },
  buttons: { flexDirection: 'row', borderTopWidth: 1, borderColor },
  button: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
  second: { borderLeftWidth: 1, borderColor },
});
