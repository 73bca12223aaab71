import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { STYLES } from '@/app/theme';

import { OptionRow, type MenuOption } from './OptionRow';
import { useViewPopupContext } from './ViewPopupContext';
import { ViewPopupMenu, type ViewPopupMenuProps } from './ViewPopupMenu';

interface ViewPopupOptionsProps extends Omit<ViewPopupMenuProps, 'children'> {
  options: readonly (MenuOption | null | undefined | false)[];
  styleContainer?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  optionStyle?: StyleProp<ViewStyle>;
}

/** A context menu of options; a choice closes it. */
export function ViewPopupOptions({
  options,
  styleContainer,
  textStyle,
  optionStyle,
  ...menu
}: ViewPopupOptionsProps) {
  const { closePopup } = useViewPopupContext();
  return (
    <ViewPopupMenu {...menu}>
      <View style={[styles.box, styleContainer]}>
        {options.map(
          (option, i) =>
            option && (
              <OptionRow
                key={i}
                index={i}
                isLast={i === options.length - 1}
                onPress={() => {
                  option.onAction();
                  closePopup(menu.popupId);
                }}
                option={option}
                optionStyle={optionStyle}
                textStyle={textStyle}
              />
            ),
        )}
      </View>
    </ViewPopupMenu>
  );
}

const styles = StyleSheet.create({
  box: {
    minWidth: 120,
    maxWidth: 250,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: STYLES.NEUTRAL_BLUE_200,
    backgroundColor: STYLES.WHITE,
    boxShadow: '0 4px 4px rgba(39, 38, 38, 0.16)',
  },
});
