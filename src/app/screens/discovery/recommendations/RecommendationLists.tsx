/*
 * Shows the first members of one recommendation list as a horizontal row of cards, under chips
 * that pick the list. The lists come from the store through useFilledLists, which leaves out empty
 * ones; until they have settled for the first time, a skeleton stands in. A tap on a card goes
 * through useOpenProfile, which decides whether the visit may go ahead. When it may, the member's
 * place in the list is handed to ListUserService and the search tab opens there.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { ListUserService, type Utilisateur } from '@dmrdev/valtry';
import { Row } from '@/app/components/containers';
import { HorizontalCategorySelector } from '@/app/components/lists/HorizontalCategorySelector';
import { Skeleton } from '@/app/components/waiting/Skeleton';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useOnChange } from '@/app/hooks/use-on-change';
import type { Navigation } from '@/app/navigation/routes';
import { SPACING } from '@/app/theme';
import { FlashList } from '@/platform/list';
import { keepSize } from '@/platform/scroll';

import { useOpenProfile } from '../use-open-profile';
import { isLoadingLists, useFilledLists } from './lists';
import { CARD_HEIGHT, MemberCard, MemberCardPlaceholder } from './MemberCard';

/**
 * Cuts what is drawn here, not what can be browsed. The cut starts at 0, so a card's index is also
 * its index in the whole list, which browseFrom relies on.
 */
const SHOWN = 10;

keepSize('list-recommended');

/** The beginning of one list at a time; a tap goes on through the whole of it. */
export function RecommendationLists() {
  const { getDico } = useDictionary();
  const navigation = useNavigation<Navigation>();
  const openProfile = useOpenProfile();
  const lists = useFilledLists();
  const isLoading = useSelector(isLoadingLists);
  // Lists that come one by one at the start would push each other aside; later ones change quietly.
  const [isReady, setIsReady] = useState(lists.length > 0 && !isLoading);
  // A latch: once true it stays true, so a later refresh that sets isLoading again does not bring
  // the placeholder back.
  useOnChange(isLoading, () => setIsReady(isReady || !isLoading));
  // Holds a type and not an index, so the choice survives when lists before it fill up or run
  // empty. It is not reset either: a chosen list that empties and fills again is shown again.
  const [chosen, setChosen] = useState<string>();
  // A list that has run empty gives way to the first one.
  const list = lists.find(({ type }) => type === chosen) ?? lists[0];

  if (!isReady) return <Placeholder />;
  if (!list) return null;

  // Everything that changes state sits in the callback, so a tap that ends at the photo check or
  // the offers leaves ListUserService as it was.
  const browseFrom = (user: Utilisateur, index: number) =>
    openProfile(user, () => {
      const { uuid } = user;
      ListUserService.setNavigateInfo({ index, uuid, list: list.type, user });
      ListUserService.setLastBackFrom(null);
      navigation.navigate('SearchTab', { screen: 'Search', params: { uuid, guest: user } });
    });

  return (
    <View style={styles.block} testID="recommendation-lists">
      <View style={styles.chips}>
        <HorizontalCategorySelector
          contentContainerStyle={styles.row}
          data={lists.map(({ type, label }) => ({ id: type, label: getDico(label) }))}
          onSelect={setChosen}
          selectedId={list.type}
        />
      </View>
      <View style={styles.cards}>
        <FlashList
          // Another list begins at its start.
          key={list.type}
          contentContainerStyle={styles.row}
          data={list.data.slice(0, SHOWN)}
          horizontal
          keyExtractor={({ uuid }) => String(uuid)}
          renderItem={({ item, index }) => (
            <MemberCard member={item} onPress={() => browseFrom(item, index)} />
          )}
          showsHorizontalScrollIndicator={false}
          testID="list-recommended"
        />
      </View>
    </View>
  );
}

/**
 * Takes the block, chips and cards styles of the real content, so the heights agree and the screen
 * below does not jump when the lists come in.
 */
const Placeholder = () => (
  <View style={styles.block}>
    <Row style={[styles.chips, styles.row]}>
      {[120, 160, 120].map((width, i) => (
        <Skeleton key={i} style={[styles.chip, { width, height: i === 1 ? 35 : 30 }]} />
      ))}
    </Row>
    <Row style={[styles.cards, styles.row]}>
      {[0, 1, 2].map((i) => (
        <MemberCardPlaceholder key={i} />
      ))}
    </Row>
  </View>
);

/**
 * The negative margin cancels a parent's padding of SPACE_16; the row's paddingLeft gives the same
 * amount back inside the scrolled content. The first card thus lines up with the page at rest, yet
 * scrolls out to the edge.
 */
const toTheEdges = { marginHorizontal: -SPACING.SPACE_16, overflow: 'hidden' } as const;

const styles = StyleSheet.create({
  block: { gap: SPACING.SPACE_16 },
  chip: { marginRight: 4, borderRadius: SPACING.SPACE_16 },
  // Both rows run to the screen's edges.
  chips: { ...toTheEdges, height: 35 },
  cards: { ...toTheEdges, height: CARD_HEIGHT },
  row: { paddingLeft: SPACING.SPACE_16, paddingRight: SPACING.SPACE_8 },
});
