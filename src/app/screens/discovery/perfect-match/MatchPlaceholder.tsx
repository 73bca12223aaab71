import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Skeleton } from '@/app/components/waiting/Skeleton';
import { expectsMatches } from '@/app/helpers/expects-matches';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING } from '@/app/theme';

import { Card } from '../Card';
import { matchCard, useMatchSize } from './match-size';

/** As large as what will most likely take its place: a match, unless today's have been met. */
export function MatchPlaceholder() {
  const { getDico } = useDictionary();
  const photo = useMatchSize();
  const [isMatchExpected, setIsMatchExpected] = useState(true);
  useEffect(() => {
    void expectsMatches().then(setIsMatchExpected);
  }, []);
  return (
    <Card style={matchCard} title={getDico('super_matches_of_the_day')}>
      {isMatchExpected && <Skeleton style={[styles.photo, photo]} />}
      <Skeleton style={styles.button} />
    </Card>
  );
}

const styles = StyleSheet.create({
  photo: { borderRadius: SPACING.SPACE_16 },
  button: { height: 48, borderRadius: SPACING.SPACE_24 },
});
