import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Back } from '@/app/components/Back';
import { BtnGreen, inkOnBtnGreen } from '@/app/components/button-shells';
import { BtnTextWhite, PrimaryText } from '@/app/components/text';
import { isNarrowScreen } from '@/app/helpers/screen';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconAppMyProfile } from '@/app/icons/brand';
import { SPACING, STYLES } from '@/app/theme';

interface FacePageProps {
  onBack?: () => void;
  onClose?: () => void;
  picture: ReactNode;
  /** Dictionary keys, as is the button's text. */
  title?: string;
  texts?: string[];
  children?: ReactNode;
  button: {
    text: string;
    onPress: () => void;
    icon?: ReactNode;
    disabled?: boolean;
    isBusy?: boolean;
    testID?: string;
  };
}

/** What the steps of the face check share. */
export function FacePage({
  onBack,
  onClose,
  picture,
  title,
  texts = [],
  children,
  button,
}: FacePageProps) {
  const { getDico } = useDictionary();
  const { text, onPress, icon, disabled, isBusy, testID = 'continue-button' } = button;
  return (
    <>
      <View style={styles.header}>
        <View style={styles.corner}>{onBack && <Back onPress={onBack} />}</View>
        <IconAppMyProfile color={STYLES.GREEN_500} height={32} width={32} />
        <View style={styles.corner}>
          {onClose && <Back iconName="close" onPress={onClose} size={22} testID="close" />}
        </View>
      </View>
      <ScrollView contentContainerStyle={styles.content} tabIndex={0}>
        <View style={styles.picture}>{picture}</View>
        {title && (
          <PrimaryText
            accessibilityRole="header"
            aria-level={1}
            fontFamily={STYLES.FONT_RECIFEDISPLAY_SB}
            lineHeight={30}
            size={24}
            textAlign="center"
          >
            {getDico(title)}
          </PrimaryText>
        )}
        {texts.map((key) => (
          <PrimaryText key={key} lineHeight={22} textAlign="center">
            {getDico(key)}
          </PrimaryText>
        ))}
        {children}
      </ScrollView>
      <BtnGreen
        aria-busy={isBusy}
        aria-disabled={disabled || isBusy}
        disabled={disabled}
        onPress={isBusy ? undefined : onPress}
        style={styles.button}
        testID={testID}
      >
        {icon}
        <BtnTextWhite color={inkOnBtnGreen(disabled && !isBusy)} size={16}>
          {getDico(text)}
        </BtnTextWhite>
      </BtnGreen>
    </>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: SPACING.SPACE_24,
  },
  corner: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  content: {
    alignItems: 'center',
    gap: SPACING.SPACE_16,
    paddingVertical: isNarrowScreen ? 0 : SPACING.SPACE_24,
    paddingHorizontal: isNarrowScreen ? SPACING.SPACE_16 : SPACING.SPACE_32,
  },
  picture: { marginVertical: SPACING.SPACE_8 },
  button: { gap: SPACING.SPACE_8, marginTop: SPACING.SPACE_8, marginHorizontal: SPACING.SPACE_32 },
});
