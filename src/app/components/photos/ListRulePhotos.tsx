import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { SPACING } from '@/app/theme';

import { ExamplePhoto } from './ExamplePhoto';
import { useExamples } from './examples';

/** One photo that follows the rules, and two that don't. */
export function ListRulePhotos({
  contentContainerStyle,
}: {
  contentContainerStyle?: StyleProp<ViewStyle>;
}) {
  const { good } = useExamples();
  return (
    <View style={[styles.list, contentContainerStyle]}>
      <ExamplePhoto caption="picture_look_like_you" height={238} source={good} verdict="yes" />
      <BadExamples />
    </View>
  );
}

function BadExamples() {
  const { undressed, sunglasses } = useExamples();
  const look = { height: 140, style: styles.half, verdict: 'no' } as const;
  return (
    <View style={styles.pair}>
      <ExamplePhoto {...look} caption="no_nudes" source={undressed} />
      <ExamplePhoto {...look} caption="no_sunglasses" source={sunglasses} />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: SPACING.SPACE_16, paddingTop: SPACING.SPACE_12 },
  pair: { flexDirection: 'row', gap: SPACING.SPACE_32 },
  half: { flex: 1 },
});
