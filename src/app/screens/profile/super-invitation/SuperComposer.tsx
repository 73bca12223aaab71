import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { LoadingMaterialIndicator } from '@/app/components/waiting/LoadingMaterialIndicator';
import { useBottomEdge } from '@/app/hooks/use-bottom-edge';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconStarSuperInvitation } from '@/app/icons/premium';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';
import { GrowingInput } from '@/platform/growing-input';
import { Touchable } from '@/platform/touchable';

interface SuperComposerProps {
  text: string;
  isSending: boolean;
  onChangeText: (text: string) => void;
  onSend: () => void;
}

const ONE_LINE = 48;

/** A golden pill that grows into a box with the text. */
export function SuperComposer({ text, isSending, onChangeText, onSend }: SuperComposerProps) {
  const { getDico } = useDictionary();
  const bottom = useBottomEdge();
  const [isMultiline, setIsMultiline] = useState(false);
  return (
    <View style={[styles.panel, { paddingBottom: bottom + SPACING.SPACE_16 }]}>
      <View style={[styles.row, isMultiline && styles.box]}>
        <GrowingInput
          accessibilityLabel={getDico('invitation_question')}
          allowFontScaling={false}
          multiline
          onChangeText={onChangeText}
          onLayout={({ nativeEvent }) => setIsMultiline(nativeEvent.layout.height > ONE_LINE + 8)}
          placeholder="_"
          placeholderTextColor={LIGHT_COLORS.NEUTRAL_BLUE_900}
          style={styles.input}
          testID="super-invitation-input"
          value={text}
        />
        <Touchable
          accessibilityLabel={getDico('send')}
          disabled={isSending}
          onPress={onSend}
          style={[isMultiline && styles.inset, isSending && styles.sending]}
          testID="super-invitation-send"
        >
          <LinearGradient colors={[STYLES.GOLD_400, STYLES.GOLD_500]} style={styles.disc}>
            {isSending ? (
              <LoadingMaterialIndicator color={LIGHT_COLORS.WHITE} size={20} />
            ) : (
              <IconStarSuperInvitation color={LIGHT_COLORS.WHITE} height={28} width={28} />
            )}
          </LinearGradient>
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    padding: SPACING.SPACE_16,
    borderTopLeftRadius: SPACING.SPACE_32,
    borderTopRightRadius: SPACING.SPACE_32,
    backgroundColor: STYLES.WHITE,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    borderRadius: 24,
    backgroundColor: LIGHT_COLORS.GOLD_300,
  },
  box: { borderRadius: SPACING.SPACE_16 },
  input: {
    flex: 1,
    minHeight: ONE_LINE,
    maxHeight: 120,
    outlineStyle: 'solid',
    outlineWidth: 0,
    paddingVertical: 14,
    paddingHorizontal: SPACING.SPACE_16,
    fontSize: 16,
    lineHeight: 20,
    fontFamily: STYLES.FONT_WORKSANS_R,
    color: LIGHT_COLORS.NEUTRAL_BLUE_900,
  },
  disc: { width: 48, height: 48, borderRadius: 24, alignItems: 'center', justifyContent: 'center' },
  inset: { margin: SPACING.SPACE_8 },
  sending: { opacity: 0.7 },
});
