/*
 * Counts down a minute and then shows a link that asks for the code again. A press goes through
 * `resend`, which either raises the `resends` count and calls the parent, or shows an error once
 * the limit is reached. That count also feeds the countdown hook and picks the wording of the
 * link.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { useDispatch } from 'react-redux';

import { displayError } from '@dmrdev/valtry';
import type { LOGIN_TYPES } from '@/app/constants/tables';
import { useCountInterval } from '@/app/hooks/timing';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';

import { Link } from '../../Link';
import { Span } from '../../text';

const SECONDS = 60;
const MOST_RESENDS = 2;

interface CountDownSendMessageProps {
  typeSend?: keyof typeof LOGIN_TYPES;
  onPressResend?: () => void;
  customStyleTextDes?: StyleProp<TextStyle>;
  description?: string;
}

/** After a minute the member may ask for the code again, twice. */
export function CountDownSendMessage({
  typeSend = 'PHONE_NUMBER',
  onPressResend,
  customStyleTextDes,
  description,
}: CountDownSendMessageProps) {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  const [resends, setResends] = useState(0);
  const { remainingTime, isTimeout } = useCountInterval(SECONDS, resends);

  function resend() {
    // The link stays pressable after two resends; a third press only shows the error and leaves
    // the count and the parent alone.
    if (resends >= MOST_RESENDS) return void dispatch(displayError('can_send_new_code'));
    // The press is counted before the parent is told, whatever comes of its request.
    setResends(resends + 1);
    onPressResend?.();
  }

  // A countdown that runs below zero still reads as 0.
  const question = getDico('havent_you_received_the_code', { time: Math.max(remainingTime, 0) });
  // For a phone, the first link offers to resend; from the second on it offers a call. For an
  // e-mail address it keeps offering to resend.
  const isByCall = typeSend === 'PHONE_NUMBER' && resends > 0;
  return (
    <View style={styles.block}>
      <Span style={[styles.text, customStyleTextDes]}>
        {/* The question ends with the seconds and their unit. */}
        {isTimeout ? question.slice(0, -2).trim() : question}
      </Span>
      {isTimeout && (
        <Link
          font={STYLES.FONT_WORKSANS_SB}
          onPress={resend}
          testID="btn-resend-code"
          text={getDico(isByCall ? 'make_a_phone_call' : 'resend')}
          textStyle={styles.link}
        />
      )}
      {description ? <Span style={styles.text}>{description}</Span> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: SPACING.SPACE_8, marginTop: 24 },
  text: { textAlign: 'center', color: STYLES.NEUTRAL_BLUE_600 },
  link: { textAlign: 'center', textTransform: 'capitalize' },
});
