/*
 * Explains in a small dialog why the first name can be changed a single time, with links to the
 * contact service and the help centre. The parent decides when it is visible, and both links get
 * the dialog out of the way through onDismiss.
 */
import { StyleSheet } from 'react-native';

import { Row } from '@/app/components/containers';
import { PanelCard, PanelPoint, PanelText, PanelTitle } from '@/app/components/frames/Panel';
import { Link } from '@/app/components/Link';
import { CenterInfoModal } from '@/app/components/modals/shells/CenterInfoModal';
import { Span } from '@/app/components/text';
import { HELP_CENTRE } from '@/app/constants/links';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconSecurity } from '@/app/icons/verification';
import { openLinkInappbrowser } from '@/app/navigation/in-app-browser';
import { canLeave } from '@/app/navigation/open-windows';
import { useLeaveForContact } from '@/app/screens/contact/use-leave-for-contact';
import { SPACING, STYLES } from '@/app/theme';

import type { DialogProps } from '../Page';

/**
 * The const assertion keeps 'underline' as a literal type; widened to string it would not fit a
 * property that accepts only certain decorations.
 */
const LINK = { color: STYLES.GREEN_600, textDecorationLine: 'underline' } as const;

export function WhyOnlyOnce({ visible, onDismiss }: DialogProps) {
  const { getDico } = useDictionary();
  // Hands the dialog's own dismissal to the hook, which returns the handler for the contact link.
  const contact = useLeaveForContact(onDismiss);

  async function openHelp() {
    // The order matters: the dialog is told to close, canLeave is awaited, and the browser opens
    // only then. Opened first, it would come up while the dialog is still there.
    onDismiss();
    await canLeave();
    await openLinkInappbrowser(HELP_CENTRE);
  }

  return (
    <CenterInfoModal contentContainerStyle={styles.content} onDismiss={onDismiss} visible={visible}>
      <PanelTitle>{getDico('why_can_you_only_change_your_username_once')}</PanelTitle>
      <PanelText>{getDico('you_can_only_change_your_first_name_once')}</PanelText>
      <PanelCard style={styles.card}>
        <PanelPoint
          sign={<IconSecurity />}
          text={getDico('for_security_and_authenticity_reasons')}
        />
      </PanelCard>
      <Row justifyContent="center" style={styles.links}>
        <Link
          {...LINK}
          onPress={contact}
          testID="btn-service-client"
          text={getDico('contact_us')}
        />
        <Span>{getDico('or')}</Span>
        <Link {...LINK} onPress={openHelp} text={getDico('help')} />
      </Row>
    </CenterInfoModal>
  );
}

const styles = StyleSheet.create({
  content: { gap: SPACING.SPACE_16 },
  card: { alignSelf: 'stretch' },
  links: { flexWrap: 'wrap', gap: SPACING.SPACE_8 },
});
