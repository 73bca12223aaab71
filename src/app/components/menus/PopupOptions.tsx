import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { STYLES } from '@/app/theme';

import { OptionRow, type MenuOption } from './OptionRow';
import { PopupMenu, type PopupMenuProps } from './PopupMenu';

interface PopupOptionsProps extends Omit<PopupMenuProps, 'children'> {
  options: readonly (MenuOption | null | undefined | false)[];
  textStyle?: StyleProp<TextStyle>;
  optionStyle?: StyleProp<ViewStyle>;
}

/** A pop-up menu of options; a choice leaves it open until its owner closes it. */
export const PopupOptions = ({ options, textStyle, optionStyle, ...menu }: PopupOptionsProps) => (
  <PopupMenu {...menu}>
    <View style={styles.card}>
      {options.map(
        (option, i) =>
          option && (
            <OptionRow
              key={i}
              index={i}
              isLast={i === options.length - 1}
              onPress={option.onAction}
              option={option}
              optionStyle={optionStyle}
              textStyle={textStyle}
            />
          ),
      )}
    </View>
  </PopupMenu>
);

const styles = StyleSheet.create({
  card: {
    // Shadows don't show on a dark page.
    borderWidth: 1,
    borderColor: STYLES.NEUTRAL_BLUE_100,
    borderRadius: 16,
    backgroundColor: STYLES.WHITE,
    boxShadow: '0 2px 4px rgba(63, 69, 74, 0.16)',
  },
});
