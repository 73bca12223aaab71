import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useIsSoundHeld } from '../player/audio-mode';

interface Props {
  uri: string;
  isPlaying: boolean;
  /** 2 is twice as fast. */
  speed?: number;
  style?: StyleProp<ViewStyle>;
}

/** A moving background: silent, without end, and deaf to touches. */
export function BackgroundVideo({ uri, isPlaying, speed = 1, style }: Props) {
  const player = useVideoPlayer(uri, (created) => {
    created.loop = true;
    created.muted = true;
    created.playbackRate = speed;
    created.audioMixingMode = 'mixWithOthers';
  });

  // With each round of a film an iPhone takes the microphone from a call.
  const isResting = useIsSoundHeld() || !isPlaying;
  useEffect(() => {
    if (isResting) player.pause();
    else player.play();
  }, [player, isResting]);

  return (
    <VideoView
      player={player}
      style={[style, { pointerEvents: 'none' }]}
      contentFit="cover"
      nativeControls={false}
      fullscreenOptions={{ enable: false }}
      playsInline
      accessible={false}
    />
  );
}
