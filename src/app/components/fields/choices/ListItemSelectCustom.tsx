/*
 * A scrolling list for choosing one entry, with an optional search box and letter headings.
 * Highlighted entries and data are joined into one list, the search narrows it, and the rows show
 * which id the form holds. A press writes another id to the form. A search writes as well: when it
 * hides the chosen entry, the form is set back to the empty text.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import type { FormFieldProps } from '@/app/forms/types';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useOnChange } from '@/app/hooks/use-on-change';
import { SPACING, STYLES } from '@/app/theme';
import { FlashList, type FlashListProps } from '@/platform/list';

import { CustomScrollBar } from '../../lists/CustomScrollBar';
import { PrimaryText } from '../../text';
import { TextInput } from '../TextInput';
import { ChoiceGroup } from './ChoiceGroup';
import { flagOf } from './choosing';
import { ItemSelectBorder, type SelectOption } from './ItemSelectBorder';
import { NothingFound, useFromTheTop, useSearch } from './search';

interface ListItemSelectCustomProps {
  /**
   * Only these two are needed, as the list shows no errors. The value must have the same type as
   * the ids: they are compared strictly here, so "3" doesn't match 3.
   */
  input: Pick<FormFieldProps<SelectOption['id']>['input'], 'onChange' | 'value'>;
  data: readonly SelectOption[];
  /** Shown before the others. */
  highlightData?: SelectOption[];
  canSearch?: boolean;
  /** Nothing is listed until something is typed. */
  isNeedSearchShow?: boolean;
  placeholder?: string;
  /**
   * Concerns the text in the search box, not the choice.
   */
  isClearable?: boolean;
  IconStartSearch?: ReactNode;
  IconEndSearch?: ReactNode;
  /** Of the search box, as are the next two. */
  customPlaceholderColor?: string;
  searchInputContainerStyle?: StyleProp<ViewStyle>;
  searchInputStyle?: StyleProp<TextStyle>;
  hasBorder?: boolean;
  checkIconColor?: string;
  /** Of every row. */
  customStyleItem?: StyleProp<ViewStyle>;
  displayIndicator?: boolean;
  /**
   * Spread last onto the list, so it can replace any prop set here, even the data or the row
   * renderer.
   */
  propFlatlist?: Partial<FlashListProps<SelectOption>>;
  customStyleWrap?: StyleProp<ViewStyle>;
  /** Of the search box. */
  testID?: string;
}

/** A list from which one entry is chosen; a choice can't be taken back, only changed. */
export function ListItemSelectCustom({
  input,
  data,
  highlightData = [],
  canSearch,
  isNeedSearchShow,
  placeholder,
  isClearable,
  IconStartSearch,
  IconEndSearch,
  customPlaceholderColor = STYLES.NEUTRAL_BLUE_600,
  searchInputContainerStyle,
  searchInputStyle,
  hasBorder,
  checkIconColor,
  customStyleItem,
  displayIndicator = true,
  propFlatlist,
  customStyleWrap,
  testID,
}: ListItemSelectCustomProps) {
  const { getDico } = useDictionary();
  // Rows take their keys from the id alone, so an id should occur once across both lists. The
  // hook's own "found" stays inside "search", because the list shown may have to be emptier.
  const { typed, setTyped, wanted, isSearching, ...search } = useSearch([
    ...highlightData,
    ...data,
  ]);
  // Spread first onto the list, so the props written after it win.
  const fromTheTop = useFromTheTop<SelectOption>(wanted);
  // With both flags set, the list is empty until a search begins and then shows the matches.
  // Without a search box isNeedSearchShow is ignored, as nothing could ever be typed to fill the
  // list.
  const found = canSearch && isNeedSearchShow && !isSearching ? [] : search.found;

  // What a search has put out of sight is chosen no longer.
  const isLost = isSearching && input.value !== '' && !found.some(({ id }) => id === input.value);
  // With Peru chosen, a search that finds only Norway makes isLost true and reports the empty
  // text. That value makes isLost false again, and the test inside the callback keeps this second
  // change from reporting anything. Clearing the search afterwards doesn't bring Peru back.
  useOnChange(isLost, () => isLost && input.onChange(''));

  // The highlight heading is drawn together with the entry that carries the mark, so only the
  // first entry of the group should have it. A letter becomes a plain header without a press
  // handler, which is why it can't be chosen.
  const renderItem = ({ item }: { item: SelectOption }) => (
    <>
      {item.isHighlight && (
        <PrimaryText color={STYLES.NEUTRAL_BLUE_600} size={14} style={styles.heading}>
          {getDico('most_popular_origins')}
        </PrimaryText>
      )}
      {item.isAlphabet ? (
        <PrimaryText accessibilityRole="header" style={styles.heading}>
          {getDico(item.name)}
        </PrimaryText>
      ) : (
        <ItemSelectBorder
          callBack={({ id }) => {
            // Another field may start anew with each choice.
            if (id !== input.value) input.onChange(id);
          }}
          checked={item.id === input.value}
          customColorCheckIcon={checkIconColor}
          customStyleItem={[styles.row, customStyleItem]}
          data={item}
          flag={flagOf(item)}
          hasBorder={hasBorder}
        />
      )}
    </>
  );

  // The rows read the chosen id from outside their data, so it is passed as extraData; without it
  // the list could keep showing the old check mark. Item types keep letters and options from
  // reusing each other's views. The notice for no matches needs a running search and some data, so
  // a list that has no data stays blank.
  return (
    <View style={[styles.list, customStyleWrap]}>
      {canSearch && (
        <TextInput
          autoCorrect={false}
          bgActiveColorIconClose={found.length ? STYLES.GREEN_500 : STYLES.NEUTRAL_BLUE_900}
          clearAlwaysShow
          clearable={isClearable}
          containerStyle={[styles.search, searchInputContainerStyle]}
          left={IconStartSearch}
          onChangeText={setTyped}
          placeholder={placeholder}
          placeholderTextColor={customPlaceholderColor}
          right={IconEndSearch}
          style={searchInputStyle}
          testID={testID}
          value={typed}
        />
      )}
      <ChoiceGroup style={styles.group}>
        <CustomScrollBar customWrapStyle={styles.scroll} displayIndicator={displayIndicator}>
          <FlashList
            {...fromTheTop}
            ListEmptyComponent={isSearching && data.length > 0 ? NothingFound : null}
            data={found}
            extraData={input.value}
            getItemType={({ isAlphabet }) => (isAlphabet ? 'letter' : 'option')}
            keyboardShouldPersistTaps="handled"
            keyExtractor={({ id }) => String(id)}
            renderItem={renderItem}
            {...propFlatlist}
          />
        </CustomScrollBar>
      </ChoiceGroup>
    </View>
  );
}

/**
 * The scroll area reaches SPACE_16 into the right padding, and each option row gives the same
 * SPACE_16 back as a margin. Change both together, or the rows no longer end in line with the
 * search box.
 */
const styles = StyleSheet.create({
  list: { flex: 1, minHeight: 182, paddingHorizontal: SPACING.SPACE_32 },
  search: { marginBottom: SPACING.SPACE_12 },
  heading: { marginVertical: SPACING.SPACE_8 },
  group: { flexGrow: 1, flexShrink: 1 },
  // The indicator stands beside the rows, in the page's margin.
  scroll: { marginRight: -SPACING.SPACE_16 },
  row: { marginRight: SPACING.SPACE_16, marginBottom: SPACING.SPACE_8 },
});
