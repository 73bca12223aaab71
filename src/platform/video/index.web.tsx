import { useEffect, useRef } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

interface Props {
  uri: string;
  isPlaying: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A moving background: silent, without end, and deaf to touches. */
export function BackgroundVideo({ uri, isPlaying, style }: Props) {
  const video = useRef<HTMLVideoElement>(null);

  useEffect(() => {
    // A browser that saves power may refuse to play: then the first picture stands still.
    if (isPlaying) video.current?.play().catch(() => {});
    else video.current?.pause();
  }, [isPlaying]);

  return (
    <View style={[style, { pointerEvents: 'none' }]}>
      <video
        ref={video}
        src={uri}
        muted
        loop
        playsInline
        aria-hidden
        style={{ width: '100%', height: '100%', objectFit: 'cover' }}
      />
    </View>
  );
}
