/*
 * Provides the common look of the verification steps: the page with its padlock and titles, the
 * bordered card and the main button. A step nests its content in `VerificationCard` inside
 * `VerificationStep` and usually ends it with `VerificationButton`. Titles and button labels come
 * in as dictionary keys and are translated here, so callers must not translate them first.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { capitalize } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconLockSquare } from '@/app/icons/verification';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';

import { ButtonIcon } from '../../buttons/ButtonIcon';
import { StepForm } from '../../frames/StepForm';

interface VerificationStepProps {
  /** Dictionary keys. */
  title: string;
  /**
   * Is looked up even when it is left out, so `getDico` has to cope with `undefined`.
   */
  subtitle?: string;
  goBack: () => void;
  isLoading?: boolean;
  /**
   * Applied after the default title style, so it can override it.
   */
  styleTitle?: StyleProp<TextStyle>;
  children: ReactNode;
}

/** The page under the padlock. */
export function VerificationStep({
  title,
  subtitle,
  goBack,
  isLoading,
  styleTitle,
  children,
}: VerificationStepProps) {
  // Translates the titles here and is also handed to `StepForm`.
  const { getDico } = useDictionary();
  return (
    <StepForm
      customStyleTitle={[styles.title, styleTitle]}
      customStyleWrapIcon={styles.titles}
      getDico={getDico}
      goBack={goBack}
      icon={<IconLockSquare backgroundColor={STYLES.GOLD_050} color={STYLES.GOLD_300} />}
      isKeyboardAware
      loading={isLoading}
      subtitle={getDico(subtitle)}
      title={getDico(title)}
    >
      {children}
    </StepForm>
  );
}

/**
 * Layout only; it holds no state and passes its children through.
 */
export const VerificationCard = ({ children }: { children: ReactNode }) => (
  <View style={styles.card}>{children}</View>
);

interface VerificationButtonProps {
  /** A dictionary key. */
  label: string;
  onPress: () => void;
  isLoading?: boolean;
  testID: string;
}

/**
 * The remaining props are spread first, so the fixed look and the translated label win over them.
 * `onPress`, `isLoading` and `testID` reach `ButtonIcon` unchanged.
 */
export function VerificationButton({ label, ...button }: VerificationButtonProps) {
  const { getDico } = useDictionary();
  // One text serves as the visible label and as the name for screen readers, so the two cannot
  // drift apart. It is capitalized here, and the label style sets `textTransform` to `none`.
  const text = capitalize(getDico(label));
  return (
    <ButtonIcon
      {...button}
      accessibilityLabel={text}
      customTitleStyle={styles.label}
      customWrapStyle={styles.button}
      label={text}
      loadingColor={LIGHT_COLORS.WHITE}
      showIcon={false}
    />
  );
}

/**
 * A radius of 26 is half the minimum height of 52, which makes the ends of the button round. Only
 * a minimum is set, so a label that wraps can make it taller.
 */
const styles = StyleSheet.create({
  titles: { marginBottom: SPACING.SPACE_16 },
  title: { fontFamily: STYLES.FONT_WORKSANS_SB, fontWeight: '600' },
  card: {
    marginHorizontal: SPACING.SPACE_16,
    marginVertical: SPACING.SPACE_16,
    paddingHorizontal: SPACING.SPACE_16,
    paddingVertical: 24,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: STYLES.GREEN_050,
    backgroundColor: STYLES.WHITE,
  },
  button: { minHeight: 52, marginTop: SPACING.SPACE_16, paddingVertical: 8, borderRadius: 26 },
  label: {
    flexShrink: 1,
    fontSize: 16,
    fontFamily: STYLES.FONT_WORKSANS_SB,
    color: LIGHT_COLORS.WHITE,
    textAlign: 'center',
    textTransform: 'none',
  },
});
