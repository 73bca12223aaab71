import { StyleSheet, View } from 'react-native';

import { getBoxShadow, STYLES } from '@/app/theme';

import { ImageMaxHeight } from '../portraits/ImageMaxHeight';
import { getEmojiIcon } from './emoji';

interface DynamicImageProps {
  photoReact: { url?: string };
  typeReact?: string;
}

/** The photo that a member reacts to, with the reaction on its corner. */
export const DynamicImage = ({ photoReact, typeReact }: DynamicImageProps) => (
  <View style={styles.photo}>
    <ImageMaxHeight photoUrl={photoReact.url} />
    {typeReact ? <View style={styles.badge}>{getEmojiIcon(typeReact, 35)}</View> : null}
  </View>
);

const styles = StyleSheet.create({
  photo: { alignSelf: 'center' },
  badge: {
    position: 'absolute',
    right: 0,
    bottom: -32,
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 32,
    backgroundColor: STYLES.WHITE,
    ...getBoxShadow(STYLES.SHADOW_COLOR_2),
  },
});
