import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';

import { getMyProfile, selectMe, toNumber } from '@dmrdev/valtry';
import { isIos, isNarrowScreen } from '@/app/helpers/screen';
import { capitalize } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';

import { StyledText } from './text';

dayjs.extend(utc);

const NOTHING_LEFT = [24, 0, 0];
const UNITS = ['hours_promo', 'minutes_promo', 'seconds_promo'];

/** In milliseconds; long ago, when the start can't be read. */
function getEnd(start?: string, days?: number | string) {
  const date = start ? dayjs.utc(start) : undefined;
  return date?.isValid() ? date.add(toNumber(days), 'day').valueOf() : 0;
}

/** In hours, minutes and seconds; undefined once the end has passed. */
function getLeft(end: number) {
  const seconds = Math.floor((end - Date.now()) / 1000);
  if (seconds < 0) return undefined;
  return [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60];
}

/** The time left of the member's promotional offer. */
export function CountDownTime() {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  const profile = useSelector(selectMe);
  // As it is known when the countdown begins.
  const [{ id, end }] = useState(() => ({
    id: profile?.id,
    end: getEnd(profile?.androidPromoStarttime, profile?.androidPromoDisplayDay),
  }));
  const [left, setLeft] = useState(() => getLeft(end));

  useEffect(() => {
    const timer = setInterval(() => {
      const now = getLeft(end);
      setLeft(now);
      if (now) return;
      clearInterval(timer);
      // The server knows whether another offer follows.
      if (id) dispatch(getMyProfile(id));
    }, 1000);
    return () => clearInterval(timer);
  }, [dispatch, end, id]);

  return (
    <View accessibilityRole="timer" style={styles.row}>
      {UNITS.map((unit, i) => (
        <View key={unit} style={styles.row}>
          {i > 0 && <StyledText style={[styles.number, styles.colon]}>:</StyledText>}
          <View style={styles.block}>
            <StyledText style={styles.number}>
              {String((left ?? NOTHING_LEFT)[i]).padStart(2, '0')}
            </StyledText>
            <StyledText style={styles.unit}>{capitalize(getDico(unit))}</StyledText>
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  block: { alignItems: 'center' },
  colon: { marginHorizontal: isNarrowScreen ? SPACING.SPACE_4 : SPACING.SPACE_16 },
  number: {
    fontSize: 40,
    lineHeight: 40,
    fontWeight: isIos ? '700' : '600',
    // Digits of one width: the row stands still while it counts.
    fontVariant: ['tabular-nums'],
    color: STYLES.GOLD_500,
    fontFamily: STYLES.FONT_WORKSANS_B,
  },
  unit: {
    marginTop: -3,
    fontSize: 10,
    lineHeight: 10,
    fontWeight: '400',
    textTransform: 'uppercase',
    color: STYLES.NEUTRAL_BLUE_900,
  },
});
