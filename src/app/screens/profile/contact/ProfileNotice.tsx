import { StyleSheet, View } from 'react-native';

import { Row } from '@/app/components/containers';
import { Span } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';

const NOTICES = {
  birthday: { emoji: '🎂', sentences: ['her_birthday_today'] },
  notMatchAge: {
    emoji: '❌',
    sentences: ['profil_not_match_age_info', 'profil_upgrade_to_discuss'],
  },
};

interface ProfileNoticeProps {
  type: keyof typeof NOTICES;
  /** The tab bar's round corners lie over its lower edge. */
  isAboveTabs: boolean;
  setHeight: (height: number) => void;
}

/** A strip on the very bottom of a profile; the rest leaves room for it. */
export function ProfileNotice({ type, isAboveTabs, setHeight }: ProfileNoticeProps) {
  const { getDico } = useDictionary();
  const { emoji, sentences } = NOTICES[type];
  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={styles.ground}
      testID={`profile-notice-${type}`}
    >
      <Row style={[styles.strip, isAboveTabs && styles.aboveTabs]}>
        <Span aria-hidden size={32}>
          {emoji}
        </Span>
        <Span style={styles.text}>{sentences.map((key) => getDico(key)).join(' ')}</Span>
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({
  // The profile's words would show through the strip, and between its own.
  ground: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    borderTopLeftRadius: SPACING.SPACE_32,
    borderTopRightRadius: SPACING.SPACE_32,
    overflow: 'hidden',
    backgroundColor: STYLES.WHITE,
  },
  strip: {
    gap: SPACING.SPACE_16,
    padding: SPACING.SPACE_16,
    paddingRight: SPACING.SPACE_32,
    backgroundColor: 'rgba(42, 75, 85, 0.75)',
  },
  aboveTabs: { paddingBottom: SPACING.SPACE_48 },
  text: { flex: 1, lineHeight: 18, color: LIGHT_COLORS.WHITE },
});
