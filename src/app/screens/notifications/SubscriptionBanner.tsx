/*
 * Invites the viewer to subscribe: a press on the card or on its button opens the offers.
 */
import { Pressable, StyleSheet } from 'react-native';
import { useStore } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { CardButton } from '@/app/components/modals/layouts/CardButton';
import { Name } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { openOffers } from '@/app/navigation/shortcuts';
import { SPACING, STYLES } from '@/app/theme';

export function SubscriptionBanner() {
  const { getDico } = useDictionary();
  const store = useStore<ApplicationState>();
  // Reads the state at the press, so the banner need not follow the store.
  const subscribe = () => openOffers(store.getState());
  // The card is kept out of the accessibility tree and the tab order, which leaves the button as
  // the single target for screen readers and keyboards.
  return (
    <Pressable accessible={false} onPress={subscribe} style={styles.banner} tabIndex={-1}>
      <Name style={styles.text}>{getDico('title_banner_notification')}</Name>
      <CardButton onPress={subscribe} testID="notification-subscribe" text="i_subscribe_banner" />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  banner: {
    gap: SPACING.SPACE_16,
    margin: SPACING.SPACE_16,
    padding: SPACING.SPACE_24,
    borderRadius: SPACING.SPACE_16,
    backgroundColor: STYLES.SAPPHIRE_100,
  },
  text: { textAlign: 'center' },
});
