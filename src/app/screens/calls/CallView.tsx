import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Centered } from '@/app/components/containers';
import { Glyph } from '@/app/components/Glyph';
import { Avatar } from '@/app/components/portraits/Avatar';
import { PrimaryText } from '@/app/components/text';
import { Wave } from '@/app/components/waiting/Wave';
import { formatTimeCall } from '@/app/helpers/dates';
import { useDictionary } from '@/app/hooks/use-dictionary';
import type { CallSession } from '@/app/service/call/call-session';
import { getDuration, isRinging, type CallState } from '@/app/service/call/call-state';
import { LIGHT_STYLES, STYLES } from '@/app/theme';
import { useScreenSize } from '@/platform/screen';
import { Touchable } from '@/platform/touchable';

import { CallControls, IncomingCallButtons } from './buttons';
import { CallBackground } from './CallBackground';
import { useCallState } from './use-call-state';

const COLOURS = [LIGHT_STYLES.GREEN_400, LIGHT_STYLES.CRIMSON_100, LIGHT_STYLES.GOLD_300];
const WITHOUT_PHOTO = COLOURS[Math.floor(Math.random() * COLOURS.length)];

export function CallView({ call }: { call: CallSession }) {
  const state = useCallState(call);
  const { name, photo } = call.partner;
  const { width, height } = useScreenSize();
  // On a phone held flat it leaves the words their room.
  const size = Math.max(0, Math.min(width / 2, height / 2 - 130));
  const disc = (side: number) => ({ width: side, height: side, borderRadius: side / 2 });
  const isWaiting = state.phase === 'CONNECTING' ? !state.ringsBack : state.phase === 'ANSWERING';

  return (
    <CallBackground photo={photo} testID="screen-Call">
      <Centered style={styles.middle}>
        <Centered style={disc(size + 24)}>
          {isWaiting && <Wave color={LIGHT_STYLES.SAPPHIRE_500} size={size * 1.6} />}
          <View style={[styles.halo, disc(size + 24)]} />
          {photo ? (
            <Avatar borderRadius={size / 2} size={size} thumbnail={photo} />
          ) : (
            <Centered style={[disc(size), { backgroundColor: WITHOUT_PHOTO }]}>
              <PrimaryText aria-hidden color={LIGHT_STYLES.NEUTRAL_BLUE_900} size={size / 2.5}>
                {[...name][0]?.toUpperCase()}
              </PrimaryText>
            </Centered>
          )}
        </Centered>
        <View style={styles.lines}>
          {isRinging(state) ? (
            <HideCall hideCall={call.hide} name={name} />
          ) : (
            <Progress name={name} state={state} />
          )}
        </View>
      </Centered>
      {isRinging(state) ? (
        <IncomingCallButtons
          disabled={state.phase === 'ASKING'}
          onAccept={call.answer}
          onReject={call.hangUp}
        />
      ) : (
        <CallControls call={call} state={state} />
      )}
    </CallBackground>
  );
}

function HideCall({ name, hideCall }: { name: string; hideCall: () => void }) {
  const { getDico } = useDictionary();
  return (
    <>
      <PrimaryText aria-level={1} role="heading" style={styles.status} testID="call-status">
        {getDico('someone_calling', { name })}
      </PrimaryText>
      <Touchable hitSlop={12} onPress={hideCall} style={styles.hide} testID="call-hide">
        <PrimaryText color={LIGHT_STYLES.WHITE}>{getDico('hide_call')}</PrimaryText>
        <View style={styles.upwards}>
          <Glyph color={LIGHT_STYLES.WHITE} name="chevron-down" size={20} />
        </View>
      </Touchable>
    </>
  );
}

const STATUS: Partial<Record<CallState['phase'], string>> = {
  CONNECTING: 'outgoing_voice_call',
  CONNECTED: 'call_inprogress',
  ENDED: 'you_ended_call',
};

function Progress({ name, state }: { name: string; state: CallState }) {
  const { getDico } = useDictionary();
  const { phase, connectedAt } = state;
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    if (phase !== 'CONNECTED') return;
    const timer = setInterval(() => setNow(Date.now()), 250);
    return () => clearInterval(timer);
  }, [phase]);

  return (
    <>
      <PrimaryText aria-level={1} numberOfLines={2} role="heading" style={styles.name}>
        {name}
      </PrimaryText>
      <PrimaryText aria-live="polite" style={styles.status} testID="call-status">
        {getDico(STATUS[phase])}
      </PrimaryText>
      <PrimaryText color={LIGHT_STYLES.WHITE} style={styles.time} testID="call-time">
        {connectedAt
          ? formatTimeCall(getDuration(state, now))
          : phase !== 'ENDED' && `${getDico('waiting')}...`}
      </PrimaryText>
    </>
  );
}

const centred = { color: LIGHT_STYLES.WHITE, textAlign: 'center' } as const;

const styles = StyleSheet.create({
  middle: { flex: 1, gap: 32, paddingTop: 24 },
  halo: { position: 'absolute', opacity: 0.3, backgroundColor: LIGHT_STYLES.NEUTRAL_BLUE_200 },
  lines: { alignSelf: 'stretch', gap: 8, minHeight: 110, paddingHorizontal: 24 },
  name: { ...centred, fontSize: 24, fontFamily: STYLES.FONT_WORKSANS_SB },
  status: { ...centred, fontFamily: STYLES.FONT_WORKSANS_M, textTransform: 'uppercase' },
  time: { ...centred, fontVariant: ['tabular-nums'] },
  upwards: { transform: [{ rotate: '180deg' }] },
  hide: { alignSelf: 'center', flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 8 },
});
