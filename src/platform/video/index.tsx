import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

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

  useEffect(() => {
    if (isPlaying) player.play();
    else player.pause();
  }, [player, isPlaying]);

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
