import { StyleSheet, View } from 'react-native';

import { STYLES } from '@/app/theme';

import { OptionRows, type OptionRowsProps } from './OptionRows';
import { PopupMenu, type PopupMenuProps } from './PopupMenu';

type PopupOptionsProps = Omit<PopupMenuProps, 'children'> & OptionRowsProps;

/** A pop-up menu of options; a choice leaves it open until its owner closes it. */
export const PopupOptions = ({ options, textStyle, optionStyle, ...menu }: PopupOptionsProps) => (
  <PopupMenu {...menu}>
    <View style={styles.card}>
      <OptionRows {...{ options, optionStyle, textStyle }} />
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
