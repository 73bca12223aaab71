import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { ChoiceGroup } from '../../fields/choices/ChoiceGroup';
import { Heading, P } from '../../text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { getOptionColour, type ModalOption } from '../option';
import { BottomModal, type BottomModalProps } from './BottomModal';

interface TopRoundBottomOptionsModalProps extends Pick<
  BottomModalProps,
  'containerStyle' | 'hideOnbackground' | 'onDismiss' | 'onModalHide' | 'visible'
> {
  title?: string;
  options: ModalOption[];
  /** The side of the label on which the icons stand. */
  iconPosition?: 'start' | 'end';
  /** Rows with an icon begin at the left edge. */
  isFlexStartItemHasIcon?: boolean;
  iconStyle?: StyleProp<ViewStyle>;
  optionStyle?: StyleProp<ViewStyle>;
  itemTextStyle?: StyleProp<TextStyle>;
  isBtnCancel?: boolean;
  onClickCancel?: () => void;
  btnCancelTextStyle?: StyleProp<TextStyle>;
  footer?: ReactNode;
}

/** A sheet with one row for each option; a chosen option leaves it open. */
export function TopRoundBottomOptionsModal({
  title,
  options,
  iconPosition = 'start',
  isFlexStartItemHasIcon,
  iconStyle,
  optionStyle,
  itemTextStyle,
  isBtnCancel = true,
  onClickCancel,
  btnCancelTextStyle,
  footer,
  ...sheet
}: TopRoundBottomOptionsModalProps) {
  const { getDico } = useDictionary();
  const isChoice = options.some(({ isChosen }) => isChosen !== undefined);
  const rows = options.map((option, i) => (
    <Touchable
      key={i}
      testID={`option-${i}`}
      {...(option.isChosen !== undefined && {
        accessibilityRole: 'radio',
        'aria-checked': option.isChosen,
      })}
      disabled={option.disabled}
      onPress={option.onAction}
      style={[
        styles.row,
        iconPosition === 'end' && styles.iconLast,
        option.iconComponent != null && isFlexStartItemHasIcon && styles.fromEdge,
        optionStyle,
      ]}
    >
      {option.iconComponent && (
        <View style={[isFlexStartItemHasIcon && styles.iconColumn, iconStyle]}>
          {option.iconComponent}
        </View>
      )}
      <P style={[styles.label, { color: getOptionColour(option) }, itemTextStyle]}>
        {option.label}
      </P>
    </Touchable>
  ));
  return (
    <BottomModal {...sheet}>
      {title && (
        <Heading accessibilityRole="header" style={styles.title} textAlign="center">
          {title}
        </Heading>
      )}
      {isChoice ? (
        <ChoiceGroup closes question={title}>
          {rows}
        </ChoiceGroup>
      ) : (
        rows
      )}
      {isBtnCancel && (
        <Touchable
          testID="cancel"
          onPress={onClickCancel ?? sheet.onDismiss}
          style={[styles.row, styles.cancel]}
        >
          <P style={[{ color: STYLES.CRIMSON_500 }, btnCancelTextStyle]}>{getDico('cancel')}</P>
        </Touchable>
      )}
      {footer}
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: SPACING.SPACE_8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACE_12,
    minHeight: 56,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: STYLES.NEUTRAL_BLUE_200,
  },
  iconLast: { flexDirection: 'row-reverse' },
  fromEdge: { justifyContent: 'flex-start' },
  // Icons differ in width, and the labels below one another begin alike.
  iconColumn: { minWidth: 20, alignItems: 'center' },
  label: { textAlign: 'center', flexShrink: 1 },
  cancel: { borderBottomWidth: 0 },
});
