import { Image } from 'expo-image';

const SIZE = 24;
const style = { width: SIZE, height: SIZE, borderRadius: SIZE / 2 };

/** A round flag, in twice the size that it is drawn in. */
export const Flag = ({ url }: { url: string }) => (
  <Image recyclingKey={url} source={`${url}?width=${2 * SIZE}`} style={style} />
);
