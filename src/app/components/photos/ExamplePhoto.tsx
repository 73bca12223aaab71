import { Image } from 'expo-image';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { capitalize } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';

import { PrimaryText } from '../text';

interface ExamplePhotoProps {
  source: number;
  height: number;
  /** A dictionary key. */
  caption: string;
  verdict?: keyof typeof VERDICT_COLOURS;
  style?: StyleProp<ViewStyle>;
}

const VERDICT_COLOURS = { yes: LIGHT_COLORS.GREEN_500, no: LIGHT_COLORS.CRIMSON_600 };

export function ExamplePhoto({ source, height, caption, verdict, style }: ExamplePhotoProps) {
  const { getDico } = useDictionary();
  return (
    <View style={[styles.example, style]}>
      <View style={[styles.frame, { height }]}>
        <Image
          accessibilityLabel=""
          contentFit="cover"
          source={source}
          style={StyleSheet.absoluteFill}
        />
        {verdict && (
          <View style={[styles.pill, { backgroundColor: VERDICT_COLOURS[verdict] }]}>
            <PrimaryText color={LIGHT_COLORS.WHITE} fontFamily={STYLES.FONT_WORKSANS_SB} size={12}>
              {capitalize(getDico(verdict))}
            </PrimaryText>
          </View>
        )}
      </View>
      <PrimaryText color={STYLES.NEUTRAL_BLUE_600} size={12} textAlign="center">
        {capitalize(getDico(caption))}
      </PrimaryText>
    </View>
  );
}

const styles = StyleSheet.create({
  example: { gap: SPACING.SPACE_8 },
  frame: { alignItems: 'center', justifyContent: 'flex-end', borderRadius: 16, overflow: 'hidden' },
  pill: { marginBottom: 10, paddingVertical: 4, paddingHorizontal: 14, borderRadius: 100 },
});
