import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { selectIsWoman } from '@dmrdev/valtry';
import { Row } from '@/app/components/containers';
import { Pending } from '@/app/components/failure/Pending';
import { Toggle } from '@/app/components/fields/choices/Toggle';
import { PanelCard } from '@/app/components/frames/Panel';
import { Name, Span } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';
import { canHaveServices } from '@/platform/service-link/address';

import { Page } from '../Page';
import { usePreferences } from './use-preferences';
import { usePushPermission } from './use-push-permission';

/** The name of a preference is that of its way and that of its event. */
const WAYS = (
  [
    ['pushOffline', 'push_notifications'],
    ['email', 'email_notifications'],
    ['pushOnline', 'local_notifications'],
  ] as const
).filter(([way]) => canHaveServices || way !== 'pushOffline');
const EVENTS = [
  ['ContactRequestReceived', 'notifications_request_received'],
  ['Smile', 'someone_react_my_content'],
  ['Message', 'notifications_send_message'],
  ['ContactRequestAccepted', 'notifications_request_accepted'],
] as const;
/** The same, as they stand where the device lets no notification through. */
const BARRED_EVENTS = [EVENTS[1], EVENTS[2], EVENTS[0], EVENTS[3]];

const OWN_LABELS: Record<string, string> = {
  pushOfflineContactRequestAccepted: 'notifications_request_accepted_push_notification',
};

export function SettingNotification() {
  const { getDico } = useDictionary();
  const isWoman = useSelector(selectIsWoman);
  const { values, hasFailed, reload, change } = usePreferences();
  const { isAllowed, isBlocked, allow } = usePushPermission();
  // Women send no invitations.
  const isListed = ([event]: (typeof EVENTS)[number]) =>
    !isWoman || event !== 'ContactRequestAccepted';
  return (
    <Page isTitleLeft testID="screen-notification-settings" title={getDico('settings')}>
      <ScrollView contentContainerStyle={styles.content}>
        {!values && <Pending hasFailed={hasFailed} onRetry={reload} />}
        {values &&
          WAYS.map(([way, heading]) => {
            const isBarred = way === 'pushOffline' && !isAllowed;
            return (
              <PanelCard key={way}>
                <Name accessibilityRole="header">{getDico(heading)}</Name>
                {way === 'pushOffline' && isBlocked && (
                  <Span color={STYLES.NEUTRAL_BLUE_700} size={12}>
                    {getDico('push_notifications_blocked')}
                  </Span>
                )}
                {(isBarred ? BARRED_EVENTS : EVENTS).filter(isListed).map(([event, usualLabel]) => {
                  const name = `${way}${event}` as const;
                  const ownLabel = isBarred ? undefined : OWN_LABELS[name];
                  const label = getDico(ownLabel ?? usualLabel);
                  return (
                    <Row key={name} style={styles.row}>
                      <Span style={styles.label}>{label}</Span>
                      <Toggle
                        label={`${getDico(heading)}: ${label}`}
                        onChange={isBarred ? allow : (isOn) => change(name, isOn)}
                        testID={`switch-${name}`}
                        value={!isBarred && values[name]}
                      />
                    </Row>
                  );
                })}
              </PanelCard>
            );
          })}
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: SPACING.SPACE_16, padding: SPACING.SPACE_16 },
  row: { gap: SPACING.SPACE_16, minHeight: 36 },
  label: { flex: 1 },
});
