/*
 * Compares the basic and premium plans row by row, with the rows taken from `offers.benefits` in
 * the store. On mount it asks for the offers if none are there, and a spinner covers the time of
 * the fetch. The way on leads to 'Subscription' with the paywall's own params, so that screen
 * knows where the member came from. The row for advanced search also opens a dialog, whose
 * visibility is the only state kept here.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';

import { getCanExpressPay, type ApplicationState } from '@dmrdev/valtry';

import { AdvancedSearchInfo } from '@/app/components/modals/dialogs/explanations';
import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { NavigationService } from '@/app/navigation/navigation-service';
import type { PaywallParams } from '@/app/navigation/params';
import { Spinner } from '@/app/screens/payment/Page';
import { isDarkMode, LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';

import { Comparison } from './Comparison';
import { PlanComparisonRow, PlanHeads, PlanRows } from './PlanComparisonRow';

/** In the dark theme its texts need the deeper one. */
const BASIC = isDarkMode ? STYLES.SAPPHIRE_200 : STYLES.SAPPHIRE_300;

/** Basic beside Premium. */
export function WomanSubscriptionBenefits({ params }: { params?: PaywallParams }) {
  const { getDico } = useDictionary();
  const store = useStore<ApplicationState>();
  const { isFetching, benefits } = useSelector((state: ApplicationState) => state.offers);
  const [isSearchExplained, setIsSearchExplained] = useState(false);
  // The list may hold undefined entries, and reading `row.key` of one would throw. `isLast` counts
  // on this filtered length too, so the last row drawn is the one marked.
  const rows = benefits.filter((row) => row !== undefined);

  // Only once: the answer may load offers that have no benefits either.
  useEffect(() => {
    // Read from the store and not from the selector's values: as dependencies those would run the
    // effect again after an empty answer, and the request would repeat without end. A stored error
    // also stops it, so mounting again after a failure doesn't ask again.
    const { offers } = store.getState();
    if (!offers.isFetching && !offers.benefits.length && !offers.error)
      store.dispatch(getCanExpressPay('android'));
  }, [store]);

  // Stays below the hooks, which React must meet in the same order on each render. If the fetch
  // brings no rows, the heads are left out, but the intro and the way on remain.
  if (isFetching) return <Spinner />;
  return (
    <Comparison
      intro={getDico('basic_free_upgrade_to_premium_to_unlock_all')}
      onContinue={() => NavigationService.navigate('Subscription', { ...params })}
    >
      {rows.length > 0 && (
        <PlanHeads ground={BASIC} highlight={1}>
          <View style={styles.names}>
            <PrimaryText style={styles.name}>{getDico('basic')}</PrimaryText>
            <PrimaryText style={[styles.name, styles.premium]}>{getDico('premium')}</PrimaryText>
          </View>
        </PlanHeads>
      )}
      <PlanRows>
        {rows.map((row, index) => (
          <PlanComparisonRow
            key={row.key}
            ground={BASIC}
            highlight={1}
            isLast={index === rows.length - 1}
            item={row}
            onInfo={row.key === 'advance_search' ? () => setIsSearchExplained(true) : undefined}
            plans={[
              ['basic', row.basic],
              ['premium', row.premium],
            ]}
          />
        ))}
      </PlanRows>
      <AdvancedSearchInfo
        onDismiss={() => setIsSearchExplained(false)}
        visible={isSearchExplained}
      />
    </Comparison>
  );
}

const styles = StyleSheet.create({
  names: {
    flexDirection: 'row',
    padding: SPACING.SPACE_4,
    borderRadius: 1000,
    backgroundColor: STYLES.WHITE,
  },
  name: {
    flex: 1,
    overflow: 'hidden',
    paddingVertical: 6,
    borderRadius: 15,
    fontSize: 14,
    lineHeight: 18,
    textAlign: 'center',
    fontFamily: STYLES.FONT_WORKSANS_M,
  },
  premium: { color: LIGHT_COLORS.WHITE, backgroundColor: LIGHT_COLORS.GREEN_500 },
});
