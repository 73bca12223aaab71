import { use, useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { HELP_CENTRE, SITE_NAME } from '@/app/constants/links';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconHelp } from '@/app/icons/navigation';
import { openLinkInappbrowser } from '@/app/navigation/in-app-browser';
import { canLeave, windowsGone } from '@/app/navigation/open-windows';
import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { ErrorBoundary } from '../failure/ErrorBoundary';
import { Failure } from '../failure/Failure';
import { Span } from '../text';
import { HelpContext } from './help-context';
import { FullScreenModal } from './shells/FullScreenModal';
import { TopRoundBottomOptionsModal } from './shells/TopRoundBottomOptionsModal';

interface IconHelpModalProps {
  styleButton?: StyleProp<ViewStyle>;
  /** In place of the question mark. */
  icon?: ReactNode;
  isFullBackgroundIconHelp?: boolean;
  loading?: boolean;
  /** Called before a member's contact form opens: a window of the caller's would cover it. */
  onPress?: () => void;
  onOpenHelpLink?: () => void;
}

/** The help button of the headers: it offers the help centre and customer service. */
export function IconHelpModal({
  styleButton,
  icon,
  isFullBackgroundIconHelp,
  loading,
  onPress,
  onOpenHelpLink,
}: IconHelpModalProps) {
  const { getDico } = useDictionary();
  const help = use(HelpContext);
  const isSignedIn = useSelector((state: ApplicationState) => Boolean(state.sharedInfo.uuid));
  const [shown, show] = useState<'sheet' | 'contact'>();
  const close = () => show(undefined);

  // One window has to be gone before the next may come. The waits outlive the button.
  async function openHelpCentre() {
    close();
    await canLeave();
    await openLinkInappbrowser(HELP_CENTRE);
    onOpenHelpLink?.();
  }

  async function askQuestion() {
    close();
    await windowsGone();
    if (!isSignedIn) return show('contact');
    onPress?.();
    await windowsGone();
    help?.openContactServices();
  }

  return (
    // One element: in a browser a closed window would take a place of its own in a row.
    <View>
      <Touchable
        accessibilityLabel={getDico('help')}
        disabled={loading}
        hitSlop={15}
        onPress={() => show('sheet')}
        style={[styles.button, styleButton]}
        testID="help-button"
      >
        {icon ?? <IconHelp isFullBackground={isFullBackgroundIconHelp} />}
      </Touchable>
      <TopRoundBottomOptionsModal
        footer={
          <Span style={styles.footer}>{getDico('all_rights_reserved', { site: SITE_NAME })}</Span>
        }
        isBtnCancel={false}
        onDismiss={close}
        options={[
          { label: getDico('need_help'), onAction: openHelpCentre },
          { label: getDico('question_answer'), onAction: askQuestion },
        ]}
        visible={shown === 'sheet'}
      />
      {help && !isSignedIn && (
        // The page keeps clear of the system's bars itself.
        <FullScreenModal onDismiss={close} style={styles.page} visible={shown === 'contact'}>
          <ErrorBoundary
            fallback={(retry) => <Failure onBack={close} onRetry={retry} />}
            place="Contact"
          >
            <help.ContactPage goBack={close} />
          </ErrorBoundary>
        </FullScreenModal>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 40,
    height: 40,
    borderRadius: 1000,
    alignItems: 'center',
    justifyContent: 'center',
  },
  footer: {
    marginVertical: SPACING.SPACE_16,
    fontSize: 12,
    textAlign: 'center',
    color: STYLES.NEUTRAL_BLUE_600,
  },
  page: { paddingTop: 0, paddingBottom: 0 },
});
