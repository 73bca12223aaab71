import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useIsFlat } from '@/app/hooks/use-is-flat';
import { SPACING, STYLES } from '@/app/theme';
import { FlashList } from '@/platform/list';

import { CustomScrollBar } from '../../lists/CustomScrollBar';
import { PrimaryText } from '../../text';
import { CheckRow } from './CheckRow';
import { ChoiceGroup } from './ChoiceGroup';
import { chosenOptions, holds, tapping, type ChooserProps, type Option } from './choosing';
import { ChosenChips } from './ChosenChips';
import { NothingFound, SearchBox, useFromTheTop, useSearch } from './search';

export interface CheckListProps extends ChooserProps {
  canSearch?: boolean;
  placeholderSearch?: string;
  /** The chosen answers also stand above the list, where they can be removed. */
  isShowSelected?: boolean;
  /** Heads the first options. */
  textHighlight?: string;
  isFlagItem?: boolean;
  /** Stands in place of the list until its options have come. */
  missing?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  /** Of the box around the list. */
  styleBox?: StyleProp<ViewStyle>;
  /** Of the search box. */
  testID?: string;
}

/** A list from which one answer is chosen, or several. It fills the height that it is given. */
export function CheckList(props: CheckListProps) {
  const { data, value, multiple, canSearch, textHighlight, isFlagItem } = props;
  const { typed, setTyped, wanted, found, isSearching } = useSearch(data);
  const fromTheTop = useFromTheTop<Option>(wanted);
  const tap = tapping(props);
  const isHeadInList = useIsFlat() && canSearch;
  if (props.missing && !data.length) return props.missing;

  const renderItem = ({ item }: { item: Option }) =>
    item.type === 'section-header' ? (
      <Heading size={20} text={item.name.toUpperCase()} />
    ) : (
      <CheckRow
        hasFlag={isFlagItem}
        isChosen={holds(value, item.id)}
        onPress={() => tap(item.id)}
        option={item}
        role={multiple ? 'checkbox' : 'radio'}
      />
    );

  // On a phone held flat they scroll with the list, as they would leave it no room, and what a
  // search finds comes right below it.
  const head = (
    <>
      {canSearch && (
        <SearchBox
          onChangeText={setTyped}
          placeholder={props.placeholderSearch}
          testID={props.testID}
          value={typed}
        />
      )}
      {props.isShowSelected && !(isHeadInList && isSearching) && (
        <ChosenChips onRemove={tap} options={chosenOptions(data, value)} />
      )}
    </>
  );

  return (
    <View style={[styles.page, props.containerStyle]}>
      {!isHeadInList && head}
      <ChoiceGroup
        multiple={multiple}
        style={[styles.box, canSearch && styles.framed, props.styleBox]}
      >
        <CustomScrollBar customWrapStyle={styles.scroll}>
          <FlashList
            {...fromTheTop}
            ListEmptyComponent={isSearching && data.length > 0 ? NothingFound : null}
            ListHeaderComponent={
              <>
                {isHeadInList && <View style={styles.head}>{head}</View>}
                {textHighlight && !isSearching && <Heading size={18} text={textHighlight} />}
              </>
            }
            bounces={false}
            contentContainerStyle={styles.rows}
            data={found}
            extraData={value}
            getItemType={({ type }) => type ?? 'row'}
            keyboardShouldPersistTaps="handled"
            keyExtractor={({ id }) => String(id)}
            renderItem={renderItem}
          />
        </CustomScrollBar>
      </ChoiceGroup>
    </View>
  );
}

const Heading = ({ text, size }: { text: string; size: number }) => (
  <PrimaryText
    accessibilityRole="header"
    fontFamily={STYLES.FONT_RECIFEDISPLAY_SB}
    size={size}
    style={styles.heading}
  >
    {text}
  </PrimaryText>
);

const styles = StyleSheet.create({
  page: { flex: 1, gap: SPACING.SPACE_12 },
  head: { gap: SPACING.SPACE_12, marginBottom: SPACING.SPACE_12 },
  box: { flex: 1 },
  framed: {
    padding: SPACING.SPACE_16,
    borderWidth: 1,
    borderRadius: SPACING.SPACE_16,
    borderColor: STYLES.GREEN_100,
  },
  // The indicator stands beside the rows, in the margin.
  scroll: { flex: 1, marginRight: -SPACING.SPACE_12 },
  rows: { paddingRight: SPACING.SPACE_12 },
  heading: { marginVertical: SPACING.SPACE_8 },
});
