import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { report } from '@dmrdev/valtry';
import { VindaraClient } from '@dmrdev/valtry/vindara/client';
import { BtnText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { LIGHT_STYLES } from '@/app/theme';
import { storage } from '@/platform/storage';

import { WAIT_SECONDS } from './missed-call-wait';

const STORED = 'countDownAudioCall';
/** Without the server's clock the member could never call again. */
const RETRY_AFTER = 5000;

const toShown = (left: number) => ({
  minutes: String(Math.floor(left / 60)),
  seconds: String(left % 60).padStart(2, '0'),
});

async function readStored(uuid: number) {
  const { dataTime, idYou } = JSON.parse((await storage.getItem(STORED)) ?? '{}');
  return idYou === uuid ? Number(dataTime.minutes) * 60 + Number(dataTime.seconds) : 0;
}

async function readServerTime(uuid: number) {
  const request = { type: 'canSend', uriVariables: { uuid } } as const;
  return Number((await VindaraClient.getInstance().requestServer(request))?.utc_now);
}

/** Counts on the server's clock; until that is known, it shows where it stood last time. */
function countDown(uuid: number, time: number, onTick: (left: number) => void) {
  let left = WAIT_SECONDS;
  let timer: ReturnType<typeof setInterval> | undefined;
  let isStopped = false;

  async function start() {
    const atStart =
      time + WAIT_SECONDS - (await readServerTime(uuid).catch(report('asking for the time', NaN)));
    if (isStopped) return;
    if (Number.isNaN(atStart)) return void (timer = setTimeout(start, RETRY_AFTER));
    // Ticks aren't counted: they stand still while the app is out of sight.
    const started = Date.now();
    const tick = () => onTick((left = atStart - Math.round((Date.now() - started) / 1000)));
    timer = setInterval(tick, 1000);
    tick();
  }
  void readStored(uuid)
    .catch(report('reading the time left', 0))
    .then((stored) => !isStopped && onTick((left = stored || left)))
    .then(start);

  return () => {
    isStopped = true;
    clearInterval(timer);
    const record = JSON.stringify({ dataTime: toShown(left), idYou: uuid });
    void (left > 0 ? storage.setItem(STORED, record) : storage.removeItem(STORED));
  };
}

interface CountDownProps {
  /** The end of the missed call, in Unix seconds. */
  time: number;
  uuid: number;
  onFinish: () => void;
}

export function CountDownAudioCall({ time, uuid, onFinish }: CountDownProps) {
  const { getDico } = useDictionary();
  const [left, setLeft] = useState(WAIT_SECONDS);
  const onTick = useEffectEvent((next: number) => (next < 0 ? onFinish() : setLeft(next)));
  useEffect(() => countDown(uuid, time, (next) => onTick(next)), [time, uuid]);

  const { minutes, seconds } = toShown(left);
  return (
    <View role="timer" style={styles.pill} testID="call-countdown">
      <BtnText color={LIGHT_STYLES.WHITE} style={styles.digits}>
        {minutes}:{seconds} {getDico('minute_short')}
      </BtnText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    justifyContent: 'center',
    height: 40,
    paddingHorizontal: 24,
    borderRadius: 20,
    backgroundColor: LIGHT_STYLES.GREEN_500,
  },
  digits: { fontVariant: ['tabular-nums'] },
});
