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
  const { good, undressed, sunglasses } = useExamples();
  return (
    <View style={[styles.list, contentContainerStyle]}>
      <ExamplePhoto caption="picture_look_like_you" height={238} source={good} verdict="yes" />
      <View style={styles.pair}>
        <ExamplePhoto
          caption="no_nudes"
          height={140}
          source={undressed}
          style={styles.half}
          verdict="no"
        />
        <ExamplePhoto
          caption="no_sunglasses"
          height={140}
          source={sunglasses}
          style={styles.half}
          verdict="no"
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: SPACING.SPACE_16 },
  pair: { flexDirection: 'row', gap: SPACING.SPACE_32 },
  half: { flex: 1 },
});
