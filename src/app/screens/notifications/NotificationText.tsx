/*
 * Writes out a notification: the time with a presence dot, the sender with what happened, then a
 * quoted text and a photo verdict where they apply. getWording chooses the sentence and the
 * optional parts from the kind, and getSenderName decides how much of the name is seen. This
 * component translates the keys and lays out the result.
 */
import { StyleSheet, View } from 'react-native';

import { toNumber, type Notification } from '@dmrdev/valtry';
import { IconInCircleBox, Row } from '@/app/components/containers';
import { Glyph } from '@/app/components/Glyph';
import { BaseText, PrimaryText } from '@/app/components/text';
import { fromNowAtTime } from '@/app/helpers/dates';
import { leftToRight } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useToday } from '@/app/hooks/use-today';
import { EmojiSmile } from '@/app/icons/emojis';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';

import { getSenderName } from './row-rules';
import { getWording } from './wording';

/** Online, and online a moment ago. */
const PRESENCE: Partial<Record<number, string>> = { 1: STYLES.SUCCESS_500, 2: STYLES.GOLD_400 };

/**
 * The keys are the values that a wording's verdict can take, so a new verdict needs an entry here.
 */
const VERDICTS = {
  accepted: { text: 'photo_accepted', sign: 'done', color: STYLES.GREEN_400 },
  refused: { text: 'photo_refused', sign: 'exclamation', color: STYLES.CRIMSON_600 },
} as const;

/** When, who and what. */
export function NotificationText({ item, isPremium }: { item: Notification; isPremium: boolean }) {
  const { getDico } = useDictionary();
  const today = useToday();
  const { from, time, kind, desc, refuseReason } = item;
  const { subject, hasSmile, isQuoting, verdict } = getWording(item);
  // Kinds 'photo/refused' and 'photo_refused' both count as a refusal, but the flag passed to the
  // time text is set just for kind 'photo'.
  const isRefusal = verdict === 'refused';
  // Numbers other than 1 and 2 find no colour, and the dot is left out.
  const presence = PRESENCE[toNumber(from?.online)];
  // The quote ends in null because React Native rejects a bare string, even an empty one, directly
  // inside a view. A refusal shows the moderators' own reason if there is one, otherwise the
  // dictionary text; an accepted photo ignores the reason.
  return (
    <View style={styles.block}>
      <Row style={styles.line}>
        <PrimaryText color={STYLES.NEUTRAL_BLUE_600} size={12}>
          {time && fromNowAtTime(time, getDico, kind === 'photo' && isRefusal, today)}
        </PrimaryText>
        {presence && <View style={[styles.dot, { backgroundColor: presence }]} />}
      </Row>
      <Row style={styles.line}>
        <PrimaryText style={styles.sentence}>
          <BaseText style={styles.name}>{leftToRight(getSenderName(item, isPremium))}</BaseText>{' '}
          {getDico(subject, { name: from?.name ?? '' })}
        </PrimaryText>
        {hasSmile && <EmojiSmile height={16} width={16} />}
      </Row>
      {isQuoting && desc ? (
        <PrimaryText fontStyle="italic" size={12}>
          {desc}
        </PrimaryText>
      ) : null}
      {verdict && (
        <Row style={styles.line}>
          <IconInCircleBox color={VERDICTS[verdict].color} size={12}>
            <Glyph color={LIGHT_COLORS.WHITE} name={VERDICTS[verdict].sign} size={8} />
          </IconInCircleBox>
          <PrimaryText style={styles.sentence}>
            {(isRefusal && refuseReason) || getDico(VERDICTS[verdict].text)}
          </PrimaryText>
        </Row>
      )}
    </View>
  );
}

/**
 * Sentences may shrink, so a long one wraps beside the smile or the verdict's sign.
 */
const styles = StyleSheet.create({
  block: { flex: 1, gap: SPACING.SPACE_4 },
  line: { gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  sentence: { flexShrink: 1, fontSize: 14, lineHeight: 20 },
  name: { fontFamily: STYLES.FONT_WORKSANS_SB, color: STYLES.GREEN_500 },
});
