import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { isIos } from '@/app/helpers/screen';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';

import { BtnGreen } from '../button-shells';
import { StyledText } from '../text';
import { LoadingMaterialIndicator } from '../waiting/LoadingMaterialIndicator';
import { useKeptSize } from './use-kept-size';

interface ButtonLoadingProps {
  loading?: boolean;
  onPress?: () => void;
  disabled?: boolean;
  textButton?: string;
  style?: StyleProp<ViewStyle>;
  colorText?: string;
  textTransform?: TextStyle['textTransform'];
  loadingColor?: string;
  testID?: string;
}

export function ButtonLoading({
  loading = false,
  onPress,
  disabled,
  textButton,
  style,
  // White would be lost on the pale colour of the disabled button.
  colorText = disabled ? STYLES.NEUTRAL_GREEN_800 : LIGHT_COLORS.WHITE,
  textTransform = 'capitalize',
  loadingColor,
  testID,
}: ButtonLoadingProps) {
  const { getDico } = useDictionary();
  const { onLayout, keptSize } = useKeptSize(loading);
  const label = textButton || getDico('i_continue');
  return (
    <BtnGreen
      accessibilityLabel={loading ? label : undefined}
      aria-busy={loading}
      aria-disabled={disabled || loading}
      disabled={disabled || loading}
      onLayout={onLayout}
      onPress={onPress}
      style={[styles.button, keptSize, disabled && !loading && styles.disabled, style]}
      testID={testID}
    >
      {loading ? (
        <LoadingMaterialIndicator color={loadingColor} />
      ) : (
        <StyledText
          size={16}
          fontWeight="600"
          color={colorText}
          fontFamily={isIos ? STYLES.FONT_WORKSANS_M : STYLES.FONT_WORKSANS_SB}
          textAlign="center"
          textTransform={textTransform}
        >
          {label}
        </StyledText>
      )}
    </BtnGreen>
  );
}

const styles = StyleSheet.create({
  button: { paddingVertical: SPACING.SPACE_12, paddingHorizontal: SPACING.SPACE_24 },
  disabled: {
    backgroundColor: STYLES.SAPPHIRE_300,
    borderColor: STYLES.SAPPHIRE_300,
    borderWidth: 0,
  },
});
