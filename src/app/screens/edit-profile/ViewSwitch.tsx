/*
 * Draws a pair of buttons that act as tabs, one for each entry of VIEWS. It keeps no state: the
 * parent passes the current view and gets back the name of whichever button is pressed, including
 * the one already shown. Whoever renders it therefore has to store the new view for the highlight
 * to move.
 */
import { StyleSheet, View } from 'react-native';

import { PrimaryText } from '@/app/components/text';
import { capitalize } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconPenEdit } from '@/app/icons/photos';
import { IconEyeEdit } from '@/app/icons/verification';
import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

export type ViewName = 'edit' | 'preview';

/**
 * `as const` keeps the names as literals, so onChange(name) fits ViewName; as plain strings they
 * would not compile.
 */
const VIEWS = [
  { name: 'edit', label: 'age_filter_config', Icon: IconPenEdit },
  { name: 'preview', label: 'insight', Icon: IconEyeEdit },
] as const;

interface ViewSwitchProps {
  view: ViewName;
  onChange: (view: ViewName) => void;
}

/** Between editing the profile and seeing it as others do. */
export function ViewSwitch({ view, onChange }: ViewSwitchProps) {
  const { getDico } = useDictionary();
  return (
    <View accessibilityRole="tablist" style={styles.row}>
      {VIEWS.map(({ name, label, Icon }) => {
        // Colour, font weight and the selected state read out by screen readers all hang on this
        // one comparison, so they cannot disagree.
        const isShown = name === view;
        const color = isShown ? STYLES.GREEN_600 : STYLES.NEUTRAL_BLUE_900;
        return (
          <Touchable
            key={name}
            accessibilityRole="tab"
            aria-selected={isShown}
            onPress={() => onChange(name)}
            style={styles.button}
            testID={`tab-${name}`}
          >
            <Icon color={color} height={24} width={24} />
            <PrimaryText
              color={color}
              fontFamily={isShown ? STYLES.FONT_WORKSANS_SB : STYLES.FONT_WORKSANS_M}
              size={14}
            >
              {capitalize(getDico(label))}
            </PrimaryText>
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * The shown label is set in a heavier font and so grows a little. As long as icon and label fit
 * into the minimum width, the buttons keep their places when the view changes.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', marginBottom: SPACING.SPACE_8 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACE_8,
    minWidth: 150,
    minHeight: 48,
  },
});
