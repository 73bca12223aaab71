import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { PrimaryText } from '@/app/components/text';
import { capitalize } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconDownSettingPage, IconRightEditMyProfile } from '@/app/icons/navigation';
import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

export interface MenuItemProps {
  /** A dictionary key. */
  label: string;
  /** A row without one belongs to the section above it. */
  icon?: ReactNode;
  onPress: () => void;
  isHide?: boolean;
  disabled?: boolean;
  /** Under the label. */
  textValue?: string;
  /** Beside the arrow. */
  tag?: string;
  /** Only a row that heads a section has these. */
  isOpen?: boolean;
  children?: ReactNode;
  testID?: string;
}

export function MenuItem(props: MenuItemProps) {
  const { label, icon, onPress, disabled, textValue, tag, isOpen, testID } = props;
  const { getDico } = useDictionary();
  if (props.isHide) return null;
  return (
    <>
      <Touchable
        aria-expanded={isOpen}
        disabled={disabled}
        onPress={onPress}
        style={[styles.row, !icon && styles.inner, disabled && styles.disabled]}
        testID={testID ?? `menu-${label}`}
      >
        <View style={styles.icon}>{icon}</View>
        <View style={styles.texts}>
          <PrimaryText fontFamily={STYLES.FONT_WORKSANS_M} size={15}>
            {capitalize(getDico(label))}
          </PrimaryText>
          {textValue ? (
            <PrimaryText color={STYLES.NEUTRAL_BLUE_700} numberOfLines={1} size={13}>
              {textValue}
            </PrimaryText>
          ) : null}
        </View>
        {tag ? (
          <View style={styles.tag}>
            <PrimaryText size={13}>{tag}</PrimaryText>
          </View>
        ) : null}
        <View style={styles.icon}>
          {isOpen ? <IconDownSettingPage /> : <IconRightEditMyProfile color={STYLES.GREEN_500} />}
        </View>
      </Touchable>
      {isOpen && props.children}
    </>
  );
}

/** What a section holds that isn't a row to press. */
export const MenuDetail = ({ children }: { children: ReactNode }) => (
  <View style={[styles.inner, styles.detail]}>{children}</View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACE_8,
    minHeight: 54,
    paddingVertical: SPACING.SPACE_8,
    paddingHorizontal: SPACING.SPACE_16,
    backgroundColor: STYLES.WHITE,
  },
  inner: { backgroundColor: STYLES.SAPPHIRE_050 },
  detail: { gap: SPACING.SPACE_8, padding: SPACING.SPACE_16, paddingLeft: 40 },
  disabled: { opacity: 0.5 },
  icon: { width: 16, alignItems: 'center' },
  texts: { flex: 1, gap: 2 },
  tag: {
    padding: SPACING.SPACE_4,
    borderRadius: SPACING.SPACE_4,
    backgroundColor: STYLES.GREEN_050,
  },
});
