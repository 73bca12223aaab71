import { StyleSheet, View } from 'react-native';

import { Back } from '@/app/components/Back';
import { TextRenderer } from '@/app/components/rich-text/TextRenderer';
import { Span } from '@/app/components/text';
import { asQuestion } from '@/app/helpers/labels';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { isDarkMode, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { useChat, type Dialog } from '../chat-context';
import { DAYS_AFTER_REFUSAL, EShowCallRequestModal } from './call-request';
import { HIDING_CODES, type NoticeName } from './call-rules';
import { useCalling } from './use-calling';

interface Line {
  text: string;
  /** What follows the text. */
  end?: string;
  isAsked?: boolean;
  color?: string;
  font?: string;
  isUnderlined?: boolean;
  opens?: Dialog;
  /** Only its bold words can be pressed. */
  isRich?: boolean;
}

const { FONT_WORKSANS_B, FONT_WORKSANS_M, FONT_WORKSANS_SB } = STYLES;
// The dark theme's own ground would swallow the texts, and a lighter green this one.
const [GROUND, GOOD] = isDarkMode
  ? [STYLES.NEUTRAL_BLUE_100, STYLES.GREEN_700]
  : [STYLES.NEUTRAL_BLUE_300, STYLES.GREEN_800];

const modal = (kind: EShowCallRequestModal): Dialog => ({ name: 'call-request', kind });
const turnOff = {
  text: 'turn_off_calls',
  font: FONT_WORKSANS_SB,
  opens: { name: 'options' },
} as const;

const NOTICES: Record<NoticeName, Line[]> = {
  CallRequestPending: [
    { text: 'your_appeal_request_pending_prepared_notify_it_accepted', end: '.' },
    {
      text: 'cancel_the_request',
      isAsked: true,
      font: FONT_WORKSANS_B,
      isUnderlined: true,
      opens: modal(EShowCallRequestModal.cancel),
    },
  ],
  CallRequestReactivated: [
    { text: 'calls_are_activated_again', end: '!', color: GOOD },
    { text: 'you_can_now_make_a_call', end: '!' },
  ],
  CallRequestAccepted: [
    { text: 'here_we_go_your_appeal_request_has_been_accepted_get_ready_to_chat', end: '.' },
    { ...turnOff, isAsked: true },
  ],
  CallReceiveAccepted: [
    { text: 'great_you_accepted_the_call_request', end: '! 🎉' },
    { ...turnOff, end: '.' },
  ],
  CallRequestRefused: [
    {
      text: 'the_appeal_request_was_not_accepted',
      end: '.',
      color: STYLES.GRENADE_700,
      opens: modal(EShowCallRequestModal.refused),
    },
    { text: 'take_moment_get_know_each_other_better_before_sending_new_request' },
  ],
  CallReceiveRefused: [
    {
      text: 'you_refused_request_he_cannot_send_days_you_can_send_call_request_whenever_you_want',
      opens: modal(EShowCallRequestModal.request),
      isRich: true,
    },
  ],
  CallRequestDeactivated: [
    { text: 'calls_are_disabled_at_the_moment', end: '!', color: STYLES.GRENADE_700 },
    { text: 'take_moment_get_know__better_via_message_before_sending_new_request', end: '!' },
  ],
};

export function CallNotice({ name }: { name: NoticeName }) {
  const { hideNotice } = useCalling();
  const code = HIDING_CODES[name];
  return (
    <View role="status" style={styles.boxNotice} testID={name}>
      <View style={styles.lines}>
        {NOTICES[name].map((line) => (
          <NoticeLine key={line.text} {...line} />
        ))}
      </View>
      {code !== undefined && (
        <Back iconName="close" onPress={() => hideNotice(code)} size={20} testID="close-notice" />
      )}
    </View>
  );
}

const TEXT = { size: 14, lineHeight: 20, fontFamily: FONT_WORKSANS_M };
const BOLD = { ...TEXT, fontFamily: FONT_WORKSANS_B };

function NoticeLine({ text, end = '', isAsked, opens, isRich, ...look }: Line) {
  const { getDico } = useDictionary();
  const { partner, openDialog } = useChat();
  const plain = getDico(text, { name: partner.name ?? '', number: DAYS_AFTER_REFUSAL });
  const words = isAsked ? asQuestion(plain) : plain + end;
  const open = opens && (() => openDialog(opens));

  if (isRich)
    return (
      <TextRenderer boldTextProps={BOLD} onClickBold={open} regularTextProps={TEXT}>
        {words}
      </TextRenderer>
    );
  const line = (
    <Span
      {...TEXT}
      color={look.color}
      fontFamily={look.font ?? FONT_WORKSANS_M}
      textDecorationLine={look.isUnderlined ? 'underline' : undefined}
    >
      {words}
    </Span>
  );
  return open ? (
    <Touchable hitSlop={8} onPress={open} style={styles.link}>
      {line}
    </Touchable>
  ) : (
    line
  );
}

const styles = StyleSheet.create({
  boxNotice: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 16,
    padding: 16,
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
    backgroundColor: GROUND,
  },
  lines: { flex: 1, gap: 4 },
  link: { alignSelf: 'flex-start', maxWidth: '100%' },
});
