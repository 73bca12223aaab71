/*
 * Shows, above the message field, what the invitation reacts to: a photo is handed to
 * DynamicImage, and the rest becomes a bordered card of words.
 */
import { StyleSheet, View } from 'react-native';

import { DynamicImage } from '@/app/components/reactions/DynamicImage';
import { PrimaryText } from '@/app/components/text';
import { SPACING, STYLES } from '@/app/theme';

import type { DataReact } from '../params';

/** The photo, the bio or the answer that the invitation is about. */
export function LikedPart({ kindReact, photo, content }: DataReact) {
  if (kindReact === 'photo') return photo ? <DynamicImage photoReact={photo} /> : null;
  const answer = typeof content === 'object' ? content : undefined;
  // Content is either a plain string or an answer object; the object also brings its question,
  // which stands above the words.
  const words = typeof content === 'object' ? content.content : content;
  // With nothing to quote, no empty bordered card is left behind.
  if (!words) return null;
  return (
    <View style={styles.card}>
      {answer && <PrimaryText size={14}>{answer.question_sentence}</PrimaryText>}
      <PrimaryText fontFamily={STYLES.FONT_RECIFEDISPLAY_SB} lineHeight={26} size={20}>
        {words}
      </PrimaryText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: SPACING.SPACE_16,
    padding: SPACING.SPACE_24,
    borderWidth: 1,
    borderRadius: SPACING.SPACE_16,
    borderColor: STYLES.NEUTRAL_BLUE_200,
  },
});
