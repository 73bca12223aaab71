import { StyleSheet, View } from 'react-native';

import { capitalize } from '@/app/helpers/text';
import { useDictionary, useLocale } from '@/app/hooks/use-dictionary';
import { STYLES } from '@/app/theme';

import { getLimits, getToday, readDay, settle, writeDay, type CalendarDay } from './calendar';
import { NEIGHBOURS, ROW_HEIGHT, Wheel } from './Wheel';

const YEARS_BACK = 120;

interface DatePickerProps {
  /** As "1990-01-31". */
  value: string;
  onChange: (value: string) => void;
}

/** A day up to today, on three wheels. */
export function DatePicker({ value, onChange }: DatePickerProps) {
  const { getDico } = useDictionary();
  const months = new Intl.DateTimeFormat(useLocale(), { month: 'long', timeZone: 'UTC' });
  const [date, today] = [readDay(value), getToday()];
  const limits = getLimits(date, today);

  const wheelOf = (part: keyof CalendarDay) => ({
    label: capitalize(getDico(part)),
    value: date[part],
    max: limits[part],
    onChange: (next: number) => onChange(writeDay(settle({ ...date, [part]: next }, today))),
    testID: `wheel-${part}`,
  });

  return (
    <View style={styles.wheels}>
      <View style={styles.band} />
      <Wheel {...wheelOf('day')} flex={2} min={1} />
      <Wheel
        {...wheelOf('month')}
        flex={6}
        format={(month) => months.format(Date.UTC(2000, month - 1))}
        min={1}
      />
      <Wheel {...wheelOf('year')} flex={3} min={today.year - YEARS_BACK} />
    </View>
  );
}

const styles = StyleSheet.create({
  wheels: { flexDirection: 'row' },
  band: {
    position: 'absolute',
    top: NEIGHBOURS * ROW_HEIGHT,
    width: '100%',
    height: ROW_HEIGHT,
    borderRadius: 12,
    backgroundColor: STYLES.GREEN_050,
  },
});
