import { Image } from 'expo-image';

/** Twice the size that a flag is mostly drawn in. */
const WIDTH = 48;

/** A round flag, beside the name of its country. */
export const Flag = ({ url, size = 24 }: { url: string; size?: number }) => (
  <Image
    accessibilityLabel=""
    recyclingKey={url}
    source={`${url}?width=${WIDTH}`}
    style={{ width: size, height: size, borderRadius: size / 2 }}
  />
);
