import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useDictionary } from '@/app/hooks/use-dictionary';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';

import { BtnGreen } from '../button-shells';
import { StyledText } from '../text';
import { LoadingMaterialIndicator } from '../waiting/LoadingMaterialIndicator';
import { useKeptSize } from './use-kept-size';

interface TwoButtonSubmitProps {
  loading?: boolean;
  /** Unseen, but its place is kept. */
  hidden?: boolean;
  disabled?: boolean;
  onPressLeftButton?: () => void;
  onPressRightButton?: () => void;
  textLeft?: string;
  textRight?: string;
  wrapSomeButtonsCustom?: StyleProp<ViewStyle>;
  testIDLeft?: string;
  testIDRight?: string;
}

/** Cancel and confirm, at the bottom of a sheet. */
export function TwoButtonSubmit({
  loading = false,
  hidden = false,
  disabled = false,
  onPressLeftButton,
  onPressRightButton,
  textLeft,
  textRight,
  wrapSomeButtonsCustom,
  testIDLeft,
  testIDRight,
}: TwoButtonSubmitProps) {
  const { getDico } = useDictionary();
  const { bottom } = useSafeAreaInsets();
  const { onLayout, keptSize } = useKeptSize(loading);
  const confirm = textRight ?? getDico('validate');
  return (
    <View
      aria-hidden={hidden}
      style={[
        styles.bar,
        bottom > 0 && { paddingBottom: bottom + 16 },
        wrapSomeButtonsCustom,
        hidden && styles.hidden,
      ]}
    >
      <BtnGreen
        disabled={hidden}
        onPress={onPressLeftButton}
        style={[styles.button, styles.cancel]}
        testID={testIDLeft}
      >
        <StyledText
          size={14}
          lineHeight={24}
          color={STYLES.GREEN_400}
          fontFamily={STYLES.FONT_MONTSERRAT_SB}
        >
          {textLeft || getDico('cancel')}
        </StyledText>
      </BtnGreen>
      <BtnGreen
        accessibilityLabel={loading ? confirm : undefined}
        aria-busy={loading}
        disabled={hidden || loading || disabled}
        onLayout={onLayout}
        onPress={onPressRightButton}
        style={[styles.button, styles.confirm, keptSize, disabled && !loading && styles.disabled]}
        testID={testIDRight}
      >
        {loading ? (
          <LoadingMaterialIndicator />
        ) : (
          <StyledText
            size={14}
            lineHeight={24}
            fontWeight="600"
            color={disabled ? LIGHT_COLORS.BLACK : LIGHT_COLORS.WHITE}
            fontFamily={STYLES.FONT_MONTSERRAT_SB}
          >
            {confirm}
          </StyledText>
        )}
      </BtnGreen>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: SPACING.SPACE_16,
    paddingBottom: 34,
    borderTopLeftRadius: SPACING.SPACE_32,
    borderTopRightRadius: SPACING.SPACE_32,
    backgroundColor: STYLES.WHITE,
  },
  hidden: { opacity: 0 },
  button: { height: 'auto', paddingVertical: 12 },
  cancel: { borderWidth: 0, backgroundColor: STYLES.WHITE },
  confirm: { borderRadius: 1000, paddingHorizontal: 32 },
  disabled: { opacity: 0.5 },
});
