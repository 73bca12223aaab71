import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Back } from '@/app/components/Back';
import { KeyboardAware } from '@/app/components/frames/KeyboardAware';
import { PrimaryText } from '@/app/components/text';
import { Page } from '@/app/screens/payment/Page';
import { SPACING, STYLES } from '@/app/theme';

interface PromoPageProps {
  testID: string;
  onClose: () => void;
  /** Both stand beside the cross. */
  onBack?: () => void;
  title?: string;
  /** On both sides of the column. */
  margin?: number;
  children: ReactNode;
}

/** A scrolling column under a cross. */
export const PromoPage = ({
  testID,
  onClose,
  onBack,
  title,
  margin = SPACING.SPACE_32,
  children,
}: PromoPageProps) => (
  <Page isBare testID={testID}>
    <View style={styles.bar}>
      {onBack && <Back onPress={onBack} testID="promo-back" />}
      <PrimaryText style={styles.barTitle}>{title}</PrimaryText>
      <Back iconName="close" onPress={onClose} size={20} testID="promo-close" />
    </View>
    <KeyboardAware isKeyboardAware propsKeyboardAware={{ bottomOffset: 150 }}>
      <View style={[styles.column, { paddingHorizontal: margin }]}>{children}</View>
    </KeyboardAware>
  </Page>
);

interface PromoTitleProps {
  size: number;
  color?: string;
  children: ReactNode;
}

export const PromoTitle = ({ size, color = STYLES.GREEN_500, children }: PromoTitleProps) => (
  <PrimaryText
    accessibilityRole="header"
    color={color}
    fontFamily={STYLES.FONT_RECIFEDISPLAY_B}
    size={size}
    textAlign="center"
  >
    {children}
  </PrimaryText>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 24, paddingVertical: 8 },
  barTitle: { flex: 1, textAlign: 'center', fontFamily: STYLES.FONT_WORKSANS_SB },
  column: { gap: SPACING.SPACE_16, paddingBottom: SPACING.SPACE_16 },
});
