/*
 * Lays the cards for boosts and super invitations side by side as pages to swipe through, with
 * dots when there are two. The profile in the store decides which pages exist: before it arrives a
 * skeleton can hold the space, and if its request failed or nothing is left, nothing is drawn.
 * Each layout stores the pager's height, which Placeholder reads the next time the profile is
 * awaited.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { toNumber, type ApplicationState } from '@dmrdev/valtry';
import { Skeleton } from '@/app/components/waiting/Skeleton';
import { SPACING, STYLES } from '@/app/theme';
import { useScreenSize } from '@/platform/screen';
import { syncStorage } from '@/platform/sync-storage';

import { BoostCard } from './BoostCard';
import { SuperInvitationLeftCard } from './SuperInvitationLeftCard';

/**
 * Kept in syncStorage because Placeholder needs the height in its very first render.
 */
const LAST_HEIGHT = 'boostPagerHeight';

/** What is left of the paid extras, a page each. */
export function BoostSuperInvitationPager() {
  const { uuid, boostNumberRemain, boostRemain, superInvitationRemain } = useSelector(
    (state: ApplicationState) => state.monprofil.monprofil,
  );
  const hasFailed = useSelector((state: ApplicationState) => Boolean(state.monprofil.error));
  // The page around it has this padding on both sides, so one card page is as wide as the visible
  // scroll view and paging stops on whole cards.
  const width = useScreenSize().width - 2 * SPACING.SPACE_16;
  // Follows the scroll offset rounded to the nearest page: at 0.6 of a width the second dot is
  // already the active one.
  const [active, setActive] = useState(0);
  const pages = [
    (toNumber(boostNumberRemain) > 0 || toNumber(boostRemain) > 0) && BoostCard,
    toNumber(superInvitationRemain) > 0 && SuperInvitationLeftCard,
  ].filter((page) => page !== false);
  const isEmpty = !pages.length;
  // Waits for uuid, because the list of pages can be empty before the profile arrives as well.
  // Without that check the height would be erased just while the placeholder is in use.
  useEffect(() => {
    if (uuid && isEmpty) syncStorage.removeItem(LAST_HEIGHT);
  }, [isEmpty, uuid]);
  if (!uuid) return hasFailed ? null : <Placeholder />;
  if (isEmpty) return null;
  return (
    <View
      onLayout={({ nativeEvent }) =>
        syncStorage.setItem(LAST_HEIGHT, String(nativeEvent.layout.height))
      }
      style={styles.pager}
      testID="boost-pager"
    >
      <ScrollView
        decelerationRate="fast"
        horizontal
        onScroll={({ nativeEvent }) => setActive(Math.round(nativeEvent.contentOffset.x / width))}
        pagingEnabled
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        tabIndex={0}
      >
        {pages.map((Page, i) => (
          <View key={i} style={[styles.page, { width }]} testID="boost-page">
            <Page />
          </View>
        ))}
      </ScrollView>
      {pages.length > 1 && (
        <View style={styles.dots}>
          {pages.map((_, i) => (
            <View key={i} style={[styles.dot, i === active && styles.activeDot]} />
          ))}
        </View>
      )}
    </View>
  );
}

/** Keeps the place until the profile tells what is left, so that the page beneath stands still. */
function Placeholder() {
  // Read once, on mounting. A height of 0 or NaN, as a missing entry gives, draws nothing.
  const [height] = useState(() => Number(syncStorage.getItem(LAST_HEIGHT)));
  return height ? <Skeleton style={[styles.placeholder, { height }]} /> : null;
}

const styles = StyleSheet.create({
  pager: {
    paddingVertical: SPACING.SPACE_12,
    borderRadius: SPACING.SPACE_16,
    overflow: 'hidden',
    backgroundColor: STYLES.WHITE,
  },
  placeholder: { borderRadius: SPACING.SPACE_16 },
  page: { flexGrow: 1, paddingHorizontal: SPACING.SPACE_16 },
  dots: { flexDirection: 'row', justifyContent: 'center', marginTop: SPACING.SPACE_8 },
  dot: {
    width: 6,
    height: 6,
    borderRadius: 3,
    marginHorizontal: 3,
    backgroundColor: STYLES.NEUTRAL_BLUE_300,
  },
  activeDot: { backgroundColor: STYLES.NEUTRAL_BLUE_900 },
});
