/*
 * Lays out one group from its props alone: a head with the title, an optional second line and the
 * badge, above a box with the rows. It doesn't choose between second line and badge; a caller that
 * wants just one has to leave the other out.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { GroupPersentageMatchProfile } from '@/app/components/portraits/GroupPersentageMatchProfile';
import { PrimaryText } from '@/app/components/text';
import { capitalize } from '@/app/helpers/text';
import { SPACING, STYLES } from '@/app/theme';

interface GroupProps {
  title: string;
  /**
   * An empty text draws no line. Unlike the title, it is shown as it comes, without a capital.
   */
  subTitle?: string;
  /** Without one there is no badge. */
  percentage?: number;
  /** Of the box around the rows. */
  styleContent?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Some rows under a title, with how many of them are filled in. */
export const PercentageAndStyleItem = ({
  title,
  subTitle,
  percentage,
  styleContent,
  children,
}: GroupProps) => (
  <View style={styles.group}>
    <View style={styles.head}>
      <View style={styles.titles}>
        <PrimaryText accessibilityRole="header" style={styles.title}>
          {capitalize(title)}
        </PrimaryText>
        {subTitle ? <PrimaryText style={styles.title}>{subTitle}</PrimaryText> : null}
      </View>
      {percentage !== undefined && (
        <GroupPersentageMatchProfile percentage={percentage} testID="profile-completion-pct" />
      )}
    </View>
    <View style={[styles.box, styleContent]}>{children}</View>
  </View>
);

/**
 * The caller's styleContent follows box and wins where both set the same property. A padding from
 * there still leaves the bottom at 0, because paddingBottom goes before the general padding.
 */
const styles = StyleSheet.create({
  group: { gap: SPACING.SPACE_8 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACE_16,
    paddingLeft: SPACING.SPACE_16,
  },
  titles: { flex: 1 },
  title: { fontSize: 18, lineHeight: 24, fontFamily: STYLES.FONT_WORKSANS_SB },
  box: {
    padding: SPACING.SPACE_8,
    // Every row brings its own gap below.
    paddingBottom: 0,
    borderWidth: 1,
    borderRadius: SPACING.SPACE_16,
    borderColor: STYLES.SEA_050,
    backgroundColor: STYLES.SAPPHIRE_050,
  },
});
