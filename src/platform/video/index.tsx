import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

interface Props {
  uri: string;
  isPlaying: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A moving background: silent, without end, and deaf to touches. */
export function BackgroundVideo({ uri, isPlaying, style }: Props) {
  const player = useVideoPlayer(uri, (created) => {
    created.loop = true;
    created.muted = true;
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
