import { StyleSheet, View } from 'react-native';

import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

const SIDES = [
  { side: 'received', label: 'description_1_invitation', testID: 'tab-received' },
  { side: 'sent', label: 'description_2_invitation', testID: 'tab-sent' },
] as const;

export type Side = (typeof SIDES)[number]['side'];

/** The lists begin this far under the switcher, behind its round corners. */
export const UNDER_SWITCHER = SPACING.SPACE_32;

interface InvitationTabSwitcherProps {
  activeTab: Side;
  onTabChange: (side: Side) => void;
}

export function InvitationTabSwitcher({ activeTab, onTabChange }: InvitationTabSwitcherProps) {
  const { getDico } = useDictionary();
  return (
    <View style={styles.band}>
      <View accessibilityRole="tablist" style={styles.pill}>
        {SIDES.map(({ side, label, testID }) => (
          <Touchable
            key={side}
            accessibilityRole="tab"
            aria-selected={side === activeTab}
            onPress={() => onTabChange(side)}
            style={[styles.side, side === activeTab && styles.active]}
            testID={testID}
          >
            <PrimaryText
              color={STYLES.NEUTRAL_BLUE_950}
              fontFamily={side === activeTab ? STYLES.FONT_WORKSANS_SB : STYLES.FONT_WORKSANS_M}
              size={14}
              textAlign="center"
            >
              {getDico(label)}
            </PrimaryText>
          </Touchable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    zIndex: 10,
    marginBottom: -UNDER_SWITCHER,
    paddingBottom: SPACING.SPACE_16,
    paddingHorizontal: SPACING.SPACE_24,
    borderBottomLeftRadius: SPACING.SPACE_32,
    borderBottomRightRadius: SPACING.SPACE_32,
    backgroundColor: STYLES.WHITE,
    boxShadow: '8px 8px 8px rgba(59, 105, 119, 0.05)',
  },
  pill: { flexDirection: 'row', padding: 4, borderRadius: 100, backgroundColor: STYLES.GREEN_200 },
  side: {
    flex: 1,
    paddingVertical: SPACING.SPACE_12,
    paddingHorizontal: SPACING.SPACE_16,
    borderRadius: 100,
  },
  active: { backgroundColor: STYLES.WHITE },
});
