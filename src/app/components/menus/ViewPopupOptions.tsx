import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { STYLES } from '@/app/theme';

import { OptionRows, type OptionRowsProps } from './OptionRows';
import { useViewPopupContext } from './ViewPopupContext';
import { ViewPopupMenu, type ViewPopupMenuProps } from './ViewPopupMenu';

interface ViewPopupOptionsProps extends Omit<ViewPopupMenuProps, 'children'>, OptionRowsProps {
  styleContainer?: StyleProp<ViewStyle>;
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
        <OptionRows
          {...{ options, optionStyle, textStyle }}
          onChosen={() => closePopup(menu.popupId)}
        />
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
