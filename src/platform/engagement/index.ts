import { device } from '../device';
import { showDialog } from '../dialogs';
import { push, type PushMessage } from '../push';
import { onServiceMessage, sendRecord } from '../service-link';
import { createSignal } from '../signal';
import type { Engagement, EngagementClick, EngagementMessage } from './types';

export type { EngagementAttributes, EngagementClick, EngagementMessage } from './types';

const shown = createSignal<EngagementClick>();
const closed = createSignal<EngagementClick>();
const clicked = createSignal<EngagementClick>();
const pushDisplayed = createSignal<PushMessage>();

let pending: EngagementMessage | null = null;
// Nothing is shown before the app says that it is ready for it.
let doNotDisturb = true;

async function showPendingMessage() {
  if (!pending || doNotDisturb) return;
  const { trackingId, title, body, buttons } = pending;
  pending = null;
  shown.emit({ trackingId });
  let isClicked = false;
  await showDialog(
    title,
    body,
    // An iPhone's dialog closes only by a button.
    (buttons.length ? buttons : [{ text: 'OK' }]).map(({ text, deeplink }) => ({
      text,
      onPress() {
        isClicked = true;
        clicked.emit({ trackingId, deeplink });
      },
    })),
  );
  if (!isClicked) closed.emit({ trackingId });
}

interface Delivery {
  message?: EngagementMessage;
  push?: PushMessage;
  link?: string;
}

onServiceMessage<Delivery>('engagement', (event) => {
  if (event.push) {
    const data = { ...event.push.data, ...(event.link && { link: event.link }) };
    // The system shows none that the member doesn't allow.
    push.showNotification({ ...event.push, data }).catch(() => {});
    pushDisplayed.emit(event.push);
  }
  if (event.message) {
    pending = event.message;
    void showPendingMessage();
  }
});

export const engagement: Engagement = {
  optIn: () => sendRecord('engagement', { type: 'opt-in' }),
  getInstallationId: () => device.getUniqueId(),
  saveProfile: (memberId, attributes) =>
    sendRecord('engagement', { type: 'profile', memberId, attributes }),
  setDoNotDisturb(isOn) {
    doNotDisturb = isOn;
    void showPendingMessage();
  },
  showPendingMessage: () => void showPendingMessage(),
  onMessageShown: shown.on,
  onMessageClosed: closed.on,
  onMessageClicked: clicked.on,
  onPushDisplayed: pushDisplayed.on,
  linkOf: (tap) => tap?.data?.link,
};
