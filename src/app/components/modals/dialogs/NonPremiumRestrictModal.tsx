/*
 * Tells the member that an action needs the pass, with a reason picked by `from`, and leads on to
 * the offers. The close button, the window's close request and leaving the app call `onDismiss`;
 * the main button does so too before it opens the offers. The owner keeps `visible`, and offers
 * already being fetched hold the main button back.
 */
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { Back } from '../../Back';
import { Heading, P } from '../../text';
import { getAppname } from '@/app/constants/brand';
import { useOnForegroundBackground } from '@/app/hooks/app-state';
import type { GetDico } from '@/app/hooks/use-dictionary';
import { NonPremiumRestrictIcon } from '@/app/icons/verification';
import { openOffers } from '@/app/navigation/shortcuts';
import { SPACING, STYLES } from '@/app/theme';

import { CardButton } from '../layouts/CardButton';
import { SlidingWindow } from '../shells/SlidingWindow';

interface NonPremiumRestrictModalProps {
  visible: boolean;
  onDismiss: () => void;
  onModalHide?: () => void;
  getDico: GetDico;
  /** What the member may not do. */
  from?: string;
}

/**
 * Values of `from` mapped to dictionary keys; a new restriction needs an entry here to get a text
 * of its own.
 */
const REASONS: Readonly<Record<string, string>> = {
  advance_search: 'limit_advanced_search',
  photo: 'limit_view_full_profile_photo_size',
  smile: 'smile_more_than_x_per_day',
};
/**
 * Also the text when `from` is left out.
 */
const OTHER_REASON = 'limit_visit_more_than_x_profiles';

/** Says that something needs the pass, and leads to it. */
export function NonPremiumRestrictModal({
  visible,
  onDismiss,
  onModalHide,
  getDico,
  from = '',
}: NonPremiumRestrictModalProps) {
  // The store itself and not a selector: changes in it don't render the dialog again, and
  // `subscribe` reads the state as it is at the press.
  const store = useStore<ApplicationState>();
  const app_name = getAppname();
  // `hasOwn` keeps names that every object inherits from passing as reasons: `photo` finds its own
  // text, while `toString` gets the general one.
  const reason = Object.hasOwn(REASONS, from) ? REASONS[from] : OTHER_REASON;
  useOnForegroundBackground(undefined, onDismiss);

  function subscribe() {
    const state = store.getState();
    // The press does nothing while offers are on their way; the dialog stays open and can be
    // pressed again.
    if (state.offers.isFetching) return;
    // Comes before the navigation, so the owner is told to close this window before the offers
    // open.
    onDismiss();
    openOffers(state);
  }

  return (
    <SlidingWindow
      backdropColor="rgba(0, 0, 0, 0.7)"
      onHide={onModalHide}
      onRequestClose={onDismiss}
      style={styles.place}
      visible={visible}
    >
      <View style={styles.card}>
        <Back iconName="close" onPress={onDismiss} size={24} style={styles.close} />
        <NonPremiumRestrictIcon />
        <Heading textAlign="center">{getDico('pass_app_name', { app_name })}</Heading>
        <P style={styles.text}>{getDico(reason, { app_name })}</P>
        <P style={styles.text}>{getDico('you_will_have_access_all_features_of_service')}</P>
        <CardButton onPress={subscribe} text="go" />
      </View>
    </SlidingWindow>
  );
}

const styles = StyleSheet.create({
  place: { justifyContent: 'center', padding: SPACING.SPACE_24 },
  card: {
    alignItems: 'center',
    gap: SPACING.SPACE_16,
    padding: SPACING.SPACE_24,
    borderRadius: SPACING.SPACE_32,
    backgroundColor: STYLES.WHITE,
  },
  close: { alignSelf: 'flex-end' },
  text: { textAlign: 'center' },
});
