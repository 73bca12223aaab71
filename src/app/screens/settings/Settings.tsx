/*
 * Shows the settings menu and owns the dialogs that open from it. One state value names the open
 * dialog, so two of them are never visible together. The menu, the route parameters and openPass
 * all set that value, or navigate away instead. Route parameters work as one-time commands: each
 * is carried out and then removed from the route.
 */
import { useIsFocused } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';

import { getMySubscription, type ApplicationState } from '@dmrdev/valtry';
import { IconHelpModal } from '@/app/components/modals/IconHelpModal';
import { capitalize } from '@/app/helpers/text';
import { useDictionary, useLocale } from '@/app/hooks/use-dictionary';
import { useOnChange, useOnValue } from '@/app/hooks/use-on-change';
import { MainContext } from '@/app/modals/main/MainContext';
import type { ScreenProps } from '@/app/navigation/routes';
import { MyPassModal } from '@/app/screens/pass/MyPassModal';
import { SPACING } from '@/app/theme';

import { ChangePassword } from './account/ChangePassword';
import { Blacklist } from './blocklist/Blacklist';
import { SuspendDeleteAccountModal } from './leaving/SuspendDeleteAccountModal';
import { Menu, type Dialog } from './menu/Menu';
import { getPassDestination } from './menu/rules';
import { StatusLine } from './menu/StatusLine';
import { Page } from './Page';
import { SwitchLanguage } from './SwitchLanguage';

export function Settings({ navigation, route }: ScreenProps<'Settings'>) {
  const { getDico } = useDictionary();
  const locale = useLocale();
  const dispatch = useDispatch();
  const store = useStore<ApplicationState>();
  const { showModal } = use(MainContext);
  const subscription = useSelector((state: ApplicationState) => state.subscription.data);
  const isFocused = useIsFocused();
  const [dialog, open] = useState<Dialog>();
  const { hash, reopenSuspendModal } = route.params ?? {};

  /** An answer that comes late closes only its own dialog. */
  const control = (name: Dialog) => ({
    visible: dialog === name,
    // Works on the current state, not on the one of the render that made the callback. If
    // 'password' reports back after 'language' was opened, shown is 'language' and stays.
    onDismiss: () => open((shown) => (shown === name ? undefined : shown)),
  });

  function openPass() {
    // Reads the store at the moment of the press, so the screen need not render again for each
    // change of the state behind the rule. An empty destination opens nothing.
    const destination = getPassDestination(store.getState());
    if (destination === 'pass') open('pass');
    else if (destination) navigation.navigate(destination);
  }

  useEffect(() => void dispatch(getMySubscription()), [dispatch]);
  // Closes whatever dialog is open when the screen loses focus, so that none of them is still
  // showing on the return.
  useOnChange(isFocused, () => !isFocused && open(undefined));
  useOnValue(reopenSuspendModal, () => {
    // Removing the parameter below changes the value once more; this guard ends that second run.
    // The same holds for hash.
    if (!reopenSuspendModal) return;
    // Opens the dialog directly, without asking getPassDestination as openPass does.
    open('pass');
    navigation.setParams({ reopenSuspendModal: undefined });
  });
  useOnValue(hash, () => {
    if (!hash) return;
    // Two kinds of target: 'change-email' is a screen of its own, the others are dialogs or a
    // modal of the main context. An unknown hash opens nothing, but is removed all the same.
    if (hash === 'change-email') navigation.navigate('ChangeEmail');
    else if (hash === 'change-password') open('password');
    else if (hash === 'blacklist') open('blocklist');
    else if (hash === 'contact-service') showModal('contactServices');
    else if (hash === 'resume-subscription') openPass();
    // So that the same link works a second time.
    navigation.setParams({ hash: undefined });
  });

  return (
    <Page
      right={<IconHelpModal isFullBackgroundIconHelp styleButton={styles.help} />}
      testID="screen-settings"
      title={capitalize(getDico('my_settings').toLocaleLowerCase(locale))}
    >
      <ScrollView contentContainerStyle={styles.content} testID="settings-scroll-view">
        <Menu onOpen={open} onOpenPass={openPass} />
        <StatusLine />
      </ScrollView>
      <MyPassModal {...control('pass')} subscription={subscription} />
      <ChangePassword {...control('password')} />
      <Blacklist {...control('blocklist')} />
      <SuspendDeleteAccountModal {...control('suspend')} />
      <SuspendDeleteAccountModal {...control('delete')} isDeletedAccount />
      <SwitchLanguage {...control('language')} />
    </Page>
  );
}

/**
 * The help button is as wide as the empty corner that Page shows when it gets no right element.
 */
const styles = StyleSheet.create({
  help: { width: 24 },
  content: { gap: SPACING.SPACE_16, padding: SPACING.SPACE_16 },
});
