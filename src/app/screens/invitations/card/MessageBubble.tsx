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
  /** The member wrote it themself. */
  isMine: boolean;
  /** Without a pass the other one's words can't be read. */
  isHidden: boolean;
}

export function MessageBubble({ item, isSuper, isMine, isHidden }: MessageBubbleProps) {
  const { getDico } = useDictionary();
  // An id, not a flag: the list hands this view on to other invitations.
  const [expanded, setExpanded] = useState<Id | null>();
  const isWhole = isHidden || expanded === (item.id ?? null);
  const { text, isCut } = getBubbleText(item, { isSuper, isMine, isWhole, getDico });
  return (
    <View style={[styles.bubble, isMine && styles.mine, isHidden && styles.wide]}>
      {!isMine && <IconArrowTop color={STYLES.GOLD_200} style={styles.arrow} />}
      {isSuper ? (
        <IconStarSuperInvitation height={20} isOnlyBgAndStar width={20} />
      ) : (
        <IconHeartReact height={20} width={20} />
      )}
      <View style={styles.words}>
        <PrimaryText
          aria-hidden={isHidden}
          fontStyle="italic"
          isBlur={isHidden}
          lineHeight={20}
          size={14}
          style={isHidden && styles.faint}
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
      {isHidden && (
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
  mine: { alignSelf: 'flex-end' },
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
