import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { heightPercentageToDP, widthPercentageToDP } from '@/app/helpers/screen';
import { STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { Row } from './containers';
import { StyledText } from './text';

interface Tab {
  id: number;
  name: string;
  testID?: string;
}

interface TabViewProps {
  data?: readonly Tab[];
  activeTab?: number;
  onTabPress?: (id: number) => void;
  /** Stands beside the name of the tab with the id 2. */
  blockedNumber?: number;
  renderContent?: () => ReactNode;
  /** A white pill on a track, in place of an underline. */
  isStyleMyProfile?: boolean;
  tabContainerStyle?: StyleProp<ViewStyle>;
  tabTextStyle?: StyleProp<TextStyle>;
  /** The content alone. */
  isSimplifiedCriteria?: boolean;
}

export function TabViewCustom({
  data = [],
  activeTab = -1,
  onTabPress,
  blockedNumber = 0,
  renderContent,
  isStyleMyProfile,
  tabContainerStyle,
  tabTextStyle,
  isSimplifiedCriteria,
}: TabViewProps) {
  const look = isStyleMyProfile ? segmented : underlined;
  return (
    <View style={styles.page}>
      {!isSimplifiedCriteria && (
        <View accessibilityRole="tablist" style={[styles.row, look.row, tabContainerStyle]}>
          {data.map(({ id, name, testID }) => (
            <Touchable
              key={id}
              accessibilityRole="tab"
              aria-selected={id === activeTab}
              hitSlop={{ top: 20, bottom: 20, left: 10, right: 10 }}
              onPress={() => onTabPress?.(id)}
              style={[look.tab, id === activeTab && look.selected]}
              testID={testID}
            >
              <Row justifyContent="center">
                <StyledText style={[look.name, tabTextStyle]}>{name}</StyledText>
                {id === 2 && blockedNumber > 0 && (
                  <StyledText style={styles.counter}>{blockedNumber}</StyledText>
                )}
              </Row>
            </Touchable>
          ))}
        </View>
      )}
      {renderContent?.()}
    </View>
  );
}

const ROUND = widthPercentageToDP(10);

const styles = StyleSheet.create({
  page: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  counter: {
    marginLeft: 10,
    paddingVertical: 1,
    paddingHorizontal: 5,
    borderRadius: 10,
    overflow: 'hidden',
    color: STYLES.GRENADE_300,
    backgroundColor: STYLES.NEUTRAL_BLUE_050,
  },
});

const underlined = StyleSheet.create({
  row: {},
  tab: {
    minWidth: widthPercentageToDP(25),
    marginHorizontal: 16,
    paddingBottom: 3,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  selected: { borderBottomColor: STYLES.SUCCESS_300 },
  name: {
    fontSize: 14,
    textAlign: 'center',
    color: STYLES.NEUTRAL_BLUE_950,
    fontFamily: STYLES.FONT_AVERTA_DEMO,
  },
});

const segmented = StyleSheet.create({
  row: { padding: 4, borderRadius: ROUND, backgroundColor: STYLES.GREEN_050 },
  tab: { flex: 1, paddingVertical: heightPercentageToDP(1.6) },
  selected: { borderRadius: ROUND, backgroundColor: STYLES.WHITE },
  name: {
    fontSize: 14,
    fontWeight: '500',
    textAlign: 'center',
    color: STYLES.NEUTRAL_BLUE_900,
    fontFamily: STYLES.FONT_WORKSANS_SB,
  },
});
