import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ContactRequest, Id } from '@dmrdev/valtry';
import { Link } from '@/app/components/Link';
import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconHeartReact } from '@/app/icons/chat';
import { IconArrowTop } from '@/app/icons/navigation';
import { IconStarSuperInvitation } from '@/app/icons/premium';
import { IconEyeOff } from '@/app/icons/verification';
import { SPACING, STYLES } from '@/app/theme';

import { getBubbleText } from './bubble-text';

interface MessageBubbleProps {
  item: ContactRequest;
  isSuper: boolean;
  /** Without a pass the words can't be read. */
  isPremium: boolean;
}

export function MessageBubble({ item, isSuper, isPremium }: MessageBubbleProps) {
  const { getDico } = useDictionary();
  // An id, not a flag: the list hands this view on to other invitations.
  const [expanded, setExpanded] = useState<Id | null>();
  const isWhole = !isPremium || expanded === (item.id ?? null);
  const { text, isCut } = getBubbleText(item, { isSuper, isWhole, getDico });
  return (
    <View style={[styles.bubble, !isPremium && styles.wide]}>
      <IconArrowTop color={STYLES.GOLD_200} style={styles.arrow} />
      {isSuper ? (
        <IconStarSuperInvitation height={20} isOnlyBgAndStar width={20} />
      ) : (
        <IconHeartReact height={20} width={20} />
      )}
      <View style={styles.words}>
        <PrimaryText
          aria-hidden={!isPremium}
          fontStyle="italic"
          isBlur={!isPremium}
          lineHeight={20}
          size={14}
          style={!isPremium && styles.faint}
        >
          {text}
        </PrimaryText>
        {isCut && (
          <Link
            font={STYLES.FONT_WORKSANS_SB}
            onPress={() => setExpanded(item.id ?? null)}
            testID="read-more"
            text={getDico('read_more_summary')}
          />
        )}
      </View>
      {!isPremium && (
        <View style={styles.cover}>
          <IconEyeOff />
          <PrimaryText fontFamily={STYLES.FONT_WORKSANS_SB} size={14}>
            {getDico('read_message')}
          </PrimaryText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    flexDirection: 'row',
    gap: SPACING.SPACE_8,
    padding: SPACING.SPACE_12,
    borderRadius: SPACING.SPACE_16,
    backgroundColor: STYLES.GOLD_200,
  },
  wide: { minWidth: 220 },
  arrow: { position: 'absolute', top: -10, left: 24 },
  words: { flexShrink: 1, gap: SPACING.SPACE_4 },
  faint: { opacity: 0.5, userSelect: 'none' },
  cover: {
    ...StyleSheet.absoluteFill,
    // Beside the sign.
    left: SPACING.SPACE_32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACE_8,
  },
});
