import { StyleSheet, View } from 'react-native';

import { SPACING, STYLES } from '@/app/theme';

import { StyledText } from '../text';

interface PercentageProps {
  percentage?: number;
  testID?: string;
}

/** How complete a group of fields is, with a face that says whether that is much. */
export function GroupPersentageMatchProfile({ percentage = 0, testID }: PercentageProps) {
  const isMuch = percentage >= 50;
  return (
    <View style={[styles.pill, isMuch && styles.much]} testID={testID}>
      <StyledText style={styles.number}>{percentage}%</StyledText>
      <StyledText size={14}>{isMuch ? '😃' : '😥'}</StyledText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    alignSelf: 'flex-start',
    paddingVertical: 2,
    paddingLeft: SPACING.SPACE_8,
    paddingRight: SPACING.SPACE_4,
    borderRadius: 1000,
    backgroundColor: STYLES.CIDER_500,
  },
  much: { backgroundColor: STYLES.GREEN_400 },
  number: { marginRight: SPACING.SPACE_4, fontSize: 14, fontWeight: '500' },
});
