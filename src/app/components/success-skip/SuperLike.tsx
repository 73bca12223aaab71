import { useEffect } from 'react';
import { View } from 'react-native';

import { Animation } from '@/platform/animation';
import { useScreenSize } from '@/platform/screen';

import superLike from '../../../../assets/animations/super-like.json';
import { SUPER_LIKE_MS } from './timings';
import { useFrame } from './use-frame';

/** Takes every touch for as long as it plays. */
export function SuperLike({ onDismiss }: { onDismiss: () => void }) {
  const { width, height } = useScreenSize();
  const frame = useFrame();
  useEffect(() => {
    const timer = setTimeout(onDismiss, SUPER_LIKE_MS);
    return () => clearTimeout(timer);
  }, [onDismiss]);
  return (
    <View style={frame}>
      <Animation document={superLike} height={height} onFinish={onDismiss} width={width} />
    </View>
  );
}
