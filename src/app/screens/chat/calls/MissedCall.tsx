import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';

import {
  EStatusCall,
  getCanSendMessage,
  selectIsInCall,
  type ApplicationState,
  type MessageDetail,
} from '@dmrdev/valtry';
import { BtnPink } from '@/app/components/button-shells';
import { BtnText, Span } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconRecallAudio } from '@/app/icons/calls';
import { LIGHT_STYLES, STYLES } from '@/app/theme';

import { useChat } from '../chat-context';
import { CountDownAudioCall } from './CountDownAudioCall';
import { WAIT_SECONDS } from './missed-call-wait';
import { useCalling } from './use-calling';

/** The latest missed call, and the way to call back. Whoever placed it waits five minutes first. */
export function MissedCall({ call }: { call: MessageDetail }) {
  const dispatch = useDispatch();
  const { getDico } = useDictionary();
  const { uuid, me, partner, rights } = useChat();
  const { startCall } = useCalling();
  const [hasWaited, setHasWaited] = useState(false);
  const canCall = useSelector(
    (state: ApplicationState) => state.signin.isConnectedInRealTime && !selectIsInCall(state),
  );
  const { status, can } = rights.audioCall ?? {};
  const isOffered = canCall && can && status === EStatusCall.accepted;
  const isMe = call.from === me.uuid;
  const isWaiting = isMe && !hasWaited;
  const say = (number: number) =>
    getDico(`description_miss_${number}_call`, {
      name: partner.name ?? '',
      time: WAIT_SECONDS / 60,
    });

  function finish() {
    setHasWaited(true);
    dispatch(getCanSendMessage(uuid));
  }

  return (
    <View style={styles.card} testID="missed-call">
      <Span fontFamily={STYLES.FONT_WORKSANS_M} lineHeight={20} textAlign="center">
        {say(isWaiting ? 1 : isMe ? 3 : 4)}
      </Span>
      {isWaiting ? (
        <CountDownAudioCall onFinish={finish} time={call.options?.call_end_at ?? 0} uuid={uuid} />
      ) : (
        <BtnPink
          disabled={!isOffered}
          onPress={startCall}
          style={[styles.button, !isOffered && styles.disabled]}
          testID="call-back"
        >
          <IconRecallAudio color={LIGHT_STYLES.NEUTRAL_BLUE_950} />
          <BtnText color={LIGHT_STYLES.NEUTRAL_BLUE_950} numberOfLines={2} style={styles.label}>
            {say(2)}
          </BtnText>
        </BtnPink>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    marginBottom: 12,
    padding: 16,
    borderRadius: 16,
    backgroundColor: STYLES.WHITE,
  },
  button: {
    gap: 8,
    height: 'auto',
    minHeight: 40,
    paddingVertical: 6,
    maxWidth: '100%',
    backgroundColor: LIGHT_STYLES.GRENADE_300,
  },
  disabled: { opacity: 0.5 },
  label: { flexShrink: 1 },
});
