import { useRef, useState } from 'react';

import { beginningFirst } from '@/app/helpers/search';
import { normalize } from '@/app/helpers/text';
import { useDebounce } from '@/app/hooks/timing';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useOnChange } from '@/app/hooks/use-on-change';
import { IconSearch } from '@/app/icons/navigation';
import { SPACING, STYLES } from '@/app/theme';
import type { FlashListRef } from '@/platform/list';

import { PrimaryText } from '../../text';
import { TextInput, type TextInputProps } from '../TextInput';

/** Long enough to type the next letter. */
export const TYPING_PAUSE = 500;

/** Props for a list that shows what was found, each time from its first row. */
export function useFromTheTop<Row>(wanted: string) {
  const ref = useRef<FlashListRef<Row>>(null);
  useOnChange(wanted, () => ref.current?.scrollToOffset({ offset: 0, animated: false }));
  // Left to itself, it would hold on to a row while a search changes what is above it.
  return { ref, maintainVisibleContentPosition: { disabled: true } };
}

/** The options whose names hold what was typed, accents aside, once the typing pauses. */
export function useSearch<Entry extends { name: string }>(options: readonly Entry[]) {
  const { getDico } = useDictionary();
  const [typed, setTyped] = useState('');
  const wanted = normalize(useDebounce(typed, TYPING_PAUSE).trim());
  const nameOf = ({ name }: Entry) => normalize(getDico(name));
  const found = wanted
    ? beginningFirst(
        options.filter((one) => nameOf(one).includes(wanted)),
        (one) => nameOf(one).startsWith(wanted),
      )
    : options;
  return { typed, setTyped, wanted, found, isSearching: wanted !== '' };
}

export function NothingFound() {
  const { getDico } = useDictionary();
  return (
    <PrimaryText
      color={STYLES.NEUTRAL_BLUE_600}
      role="status"
      size={14}
      style={{ marginVertical: SPACING.SPACE_24 }}
      textAlign="center"
    >
      {getDico('no_data_found')}
    </PrimaryText>
  );
}

export function SearchBox({ placeholder, ...input }: TextInputProps) {
  const { getDico } = useDictionary();
  return (
    <TextInput
      autoCorrect={false}
      clearable
      left={<IconSearch color={STYLES.NEUTRAL_BLUE_400} size={16} />}
      placeholder={placeholder ?? getDico('search')}
      {...input}
    />
  );
}
