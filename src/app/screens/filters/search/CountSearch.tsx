/*
 * Shows the number of matches as a line of text and a coloured bar, without the number itself. The
 * count picks one level, which sets text, width and colour together. While `onRetry` is given, a
 * retry button takes the place of the text and the bar goes on showing the level of `count`.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type CSSTransitionProperties } from 'react-native-reanimated';

import { Span } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { LIGHT_COLORS, SPACING } from '@/app/theme';

import { Retry } from '../fields/Retry';

const UNKNOWN = { text: 'add_filter', width: '0%', colour: 'NEUTRAL_BLUE_100' } as const;
/**
 * Must stay sorted from high to low, because the first level that fits is taken: a count of 12
 * misses 50, meets 10 and gets the 30% bar. Zero fills the whole track, in a neutral colour.
 */
const LEVELS = [
  { from: 50, text: 'description_advance_5_search', width: '90%', colour: 'GREEN_500' },
  { from: 10, text: 'description_advance_6_search', width: '30%', colour: 'GOLD_300' },
  { from: 1, text: 'very_few_potential_matches', width: '10%', colour: 'CRIMSON_200' },
  { from: 0, text: 'no_potential_matches', width: '100%', colour: 'NEUTRAL_BLUE_300' },
] as const;

interface CountSearchProps {
  count: number | null;
  /** Given while the last count has failed. */
  onRetry?: () => void;
}

/** Tells whether a search would find few members or many. */
export function CountSearch({ count, onRetry }: CountSearchProps) {
  const { getDico } = useDictionary();
  // The null check matters: in JavaScript `null >= 0` is true, so an unknown count would otherwise
  // read as no matches.
  const { text, width, colour } =
    LEVELS.find(({ from }) => count !== null && count >= from) ?? UNKNOWN;
  return (
    <View style={styles.block} testID="count-search-container">
      {onRetry ? (
        <Retry onPress={onRetry} testID="count-retry" />
      ) : (
        <Span aria-live="polite">{getDico(text)}</Span>
      )}
      <View style={styles.track}>
        <Animated.View
          style={[styles.bar, moving, { width, backgroundColor: LIGHT_COLORS[colour] }]}
        />
      </View>
    </View>
  );
}

/**
 * Width and colour move together over 300 ms when the level changes; counts within one level leave
 * the bar still.
 */
const moving: CSSTransitionProperties = {
  transitionProperty: ['width', 'backgroundColor'],
  transitionDuration: 300,
};

const styles = StyleSheet.create({
  block: { gap: SPACING.SPACE_8 },
  track: { borderRadius: 10, backgroundColor: LIGHT_COLORS.NEUTRAL_BLUE_050 },
  bar: { height: 12, borderRadius: 10 },
});
