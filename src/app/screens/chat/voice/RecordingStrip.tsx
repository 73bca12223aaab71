import { StyleSheet } from 'react-native';

import { Row } from '@/app/components/containers';
import { Glyph } from '@/app/components/Glyph';
import { Link } from '@/app/components/Link';
import { Span } from '@/app/components/text';
import { formatTimeCall } from '@/app/helpers/dates';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { LIGHT_COLORS, STYLES } from '@/app/theme';

interface RecordingStripProps {
  /** Milliseconds. */
  length: number;
  isLocked: boolean;
  onCancel: () => void;
}

/** Stands in the place of the text field while a voice is recorded. */
export function RecordingStrip({ length, isLocked, onCancel }: RecordingStripProps) {
  const { getDico } = useDictionary();
  return (
    <Row style={[styles.strip, isLocked && styles.locked]}>
      <Glyph color={STYLES.CRIMSON_500} name="microphone" size={24} />
      <Span color={LIGHT_COLORS.WHITE} style={styles.time} testID="recording-time">
        {formatTimeCall(length).replace(/^0/, '')}
      </Span>
      <Row justifyContent="flex-end" style={styles.hint}>
        {isLocked ? (
          <Link
            accessibilityRole="button"
            color={STYLES.CRIMSON_800}
            font={STYLES.FONT_WORKSANS_SB}
            onPress={onCancel}
            testID="cancel-recording"
            text={getDico('cancel')}
            textStyle={styles.capitals}
          />
        ) : (
          <>
            <Glyph color={STYLES.NEUTRAL_BLUE_700} name="arrowleft" size={18} />
            <Span
              fontFamily={STYLES.FONT_WORKSANS_I}
              numberOfLines={2}
              size={13}
              style={styles.shrinking}
            >
              {getDico('cancel_voice_record')}
            </Span>
          </>
        )}
      </Row>
    </Row>
  );
}

const styles = StyleSheet.create({
  strip: {
    flex: 1,
    height: 48,
    gap: 8,
    paddingLeft: 12,
    paddingRight: 16,
    borderRadius: 24,
    backgroundColor: STYLES.GREEN_050,
  },
  locked: { marginRight: 8 },
  time: {
    width: 48,
    paddingVertical: 3,
    borderRadius: 12,
    overflow: 'hidden',
    textAlign: 'center',
    backgroundColor: LIGHT_COLORS.GREEN_500,
  },
  hint: { flex: 1, gap: 6 },
  shrinking: { flexShrink: 1 },
  capitals: { textTransform: 'uppercase' },
});
