import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { EStatusCall, sameId, selectIsInCall } from '@dmrdev/valtry';
import { Wave } from '@/app/components/waiting/Wave';
import { useTimeout } from '@/app/hooks/use-timeout';
import { IconCall, IconCallBlock, IconCallWaiting } from '@/app/icons/calls';
import { STYLES } from '@/app/theme';

import { useChat } from '../chat-context';
import { RoundButton } from '../RoundButton';
import { useCallGuide } from './guide/use-call-guide';
import { useCalling } from './use-calling';

const WAVE_TIME = 180_000;

/** Shows where the two stand with calls. Until its guide has been seen, it leads there. */
export function CallButton({ isHeldBack }: { isHeldBack: boolean }) {
  const { rights, openDialog } = useChat();
  const { onClickPhone } = useCalling();
  const isInCall = useSelector(selectIsInCall);
  const { isNew } = useCallGuide();
  const [isWaving, setIsWaving] = useState(true);
  useTimeout(() => setIsWaving(false), isNew && WAVE_TIME);

  const { status, can, blocked_me } = rights.audioCall ?? {};
  if (!status) return null;
  const isOff = status === EStatusCall.deactivated && blocked_me === 1;

  function openGuide() {
    setIsWaving(false);
    openDialog({ name: 'call-guide' });
  }

  return (
    <RoundButton
      color={
        status === EStatusCall.accepted && !isNew ? STYLES.GREEN_050 : STYLES.NEUTRAL_GREEN_050
      }
      disabled={!can || (!isNew && (isOff || isHeldBack || isInCall))}
      label="voice_call"
      onPress={isNew ? openGuide : () => onClickPhone(isHeldBack)}
      style={styles.square}
      testID="call"
    >
      {isNew && isWaving && can && <Wave color={STYLES.GREEN_300} size={72} />}
      <Handset isHeldBack={isHeldBack} />
    </RoundButton>
  );
}

function Handset({ isHeldBack }: { isHeldBack: boolean }) {
  const { rights, me } = useChat();
  const { status, can, request_by } = rights.audioCall ?? {};
  const isRefused = status === EStatusCall.rejected && sameId(request_by, me.uuid);
  if (isHeldBack) return <IconCallWaiting color={STYLES.GREEN_500} />;
  if (!can) return <IconCall color={STYLES.NEUTRAL_BLUE_200} />;
  if (isRefused || status === EStatusCall.deactivated) return <IconCallBlock />;
  if (status === EStatusCall.pending) return <IconCallWaiting />;
  const isAgreed = status === EStatusCall.accepted;
  return <IconCall color={isAgreed ? STYLES.GREEN_500 : STYLES.NEUTRAL_BLUE_400} />;
}

const styles = StyleSheet.create({ square: { borderRadius: 8 } });
