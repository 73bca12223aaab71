import { StyleSheet, View } from 'react-native';

import { Span } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconCall, IconCallDisconnect, IconMicFill, IconSpeaker } from '@/app/icons/calls';
import { RoundButton } from '@/app/screens/chat/RoundButton';
import type { CallSession } from '@/app/service/call/call-session';
import type { CallState } from '@/app/service/call/call-state';
import { LIGHT_STYLES } from '@/app/theme';

const SIZE = 64;

interface ButtonProps {
  onPress: () => void;
  size?: number;
  disabled?: boolean;
}

export const HangUpButton = ({
  label = 'hang_up',
  ...button
}: ButtonProps & { label?: string }) => (
  <RoundButton
    color={button.disabled ? LIGHT_STYLES.GRENADE_100 : LIGHT_STYLES.GRENADE_300}
    label={label}
    size={SIZE}
    testID="call-hang-up"
    {...button}
  >
    <IconCallDisconnect color={LIGHT_STYLES.WHITE} />
  </RoundButton>
);

export const AnswerButton = (button: ButtonProps) => (
  <RoundButton
    color={LIGHT_STYLES.SUCCESS_600}
    label="answer"
    size={SIZE}
    style={button.disabled && styles.disabled}
    testID="call-answer"
    {...button}
  >
    <IconCall color={LIGHT_STYLES.WHITE} />
  </RoundButton>
);

interface IncomingCallButtonsProps {
  onReject: () => void;
  onAccept: () => void;
  /** It can't be answered yet. */
  disabled: boolean;
}

export function IncomingCallButtons({ onReject, onAccept, disabled }: IncomingCallButtonsProps) {
  const { getDico } = useDictionary();
  const caption = (key: string) => (
    <Span aria-hidden color={LIGHT_STYLES.WHITE} textTransform="uppercase">
      {getDico(key)}
    </Span>
  );
  return (
    <View style={styles.row}>
      <View style={styles.captioned}>
        <HangUpButton onPress={onReject} />
        {caption('hang_up')}
      </View>
      <View style={styles.captioned}>
        <AnswerButton disabled={disabled} onPress={onAccept} />
        {caption('answer')}
      </View>
    </View>
  );
}

/** Hanging up works from the first moment, also while the microphone is still being asked for. */
export function CallControls({ call, state }: { call: CallSession; state: CallState }) {
  const { phase, isPublished, speakerActive, micActive } = state;
  const hasSwitches = phase === 'CONNECTING' || phase === 'CONNECTED';
  return (
    <View style={styles.row}>
      {hasSwitches && (
        <Switch
          disabled={!isPublished}
          Icon={IconSpeaker}
          isOn={speakerActive}
          label="Speaker"
          onPress={call.toggleSpeaker}
        />
      )}
      <HangUpButton disabled={phase === 'ENDED'} label="end_call" onPress={call.hangUp} />
      {hasSwitches && (
        <Switch
          disabled={!isPublished}
          Icon={IconMicFill}
          isOn={micActive}
          label="microphone"
          onPress={call.toggleMic}
        />
      )}
    </View>
  );
}

interface SwitchProps extends ButtonProps {
  Icon: typeof IconSpeaker;
  label: string;
  isOn: boolean;
}

const Switch = ({ Icon, isOn, ...button }: SwitchProps) => (
  <RoundButton
    {...button}
    aria-checked={isOn}
    color={isOn ? LIGHT_STYLES.WHITE : LIGHT_STYLES.NEUTRAL_BLUE_400}
    role="switch"
    size={SIZE}
    style={button.disabled && styles.disabled}
  >
    <Icon color={isOn ? LIGHT_STYLES.NEUTRAL_BLUE_900 : LIGHT_STYLES.WHITE} />
  </RoundButton>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-evenly', height: 140 },
  captioned: { alignItems: 'center', gap: 12 },
  disabled: { opacity: 0.5 },
});
