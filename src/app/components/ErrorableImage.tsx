import { Image, type ImageContentFit } from 'expo-image';
import { useState } from 'react';

import { STYLES } from '@/app/theme';

import { Centered } from './containers';
import { Glyph } from './Glyph';

interface ErrorableImageProps {
  source: { uri: string };
  width: number;
  maxHeight?: number;
  resizeMode?: ImageContentFit;
  /** Empty for a picture that only decorates. */
  label?: string;
  /** Nothing of it is kept on the device. */
  isPrivate?: boolean;
  onLoad?: () => void;
  onError?: () => void;
}

/** Until the picture tells its own. */
const USUAL_PROPORTION = 16 / 9;

/** A picture of a given width, as high as its proportions ask for. */
export function ErrorableImage({
  source,
  width,
  maxHeight = Infinity,
  resizeMode = 'contain',
  label = '',
  isPrivate,
  onLoad,
  onError,
}: ErrorableImageProps) {
  const [proportion, setProportion] = useState(USUAL_PROPORTION);
  const [failed, setFailed] = useState<string>();
  const size = { width, height: Math.min(width / proportion, maxHeight) };

  return failed === source.uri ? (
    <Centered style={size}>
      <Glyph color={STYLES.NEUTRAL_BLUE_200} name="image" size={48} />
    </Centered>
  ) : (
    <Image
      accessibilityLabel={label}
      cachePolicy={isPrivate ? 'none' : 'disk'}
      contentFit={resizeMode}
      onError={() => {
        setFailed(source.uri);
        onError?.();
      }}
      onLoad={({ source: loaded }) => {
        setProportion(loaded.width / loaded.height || USUAL_PROPORTION);
        onLoad?.();
      }}
      recyclingKey={source.uri}
      source={source}
      style={size}
    />
  );
}
