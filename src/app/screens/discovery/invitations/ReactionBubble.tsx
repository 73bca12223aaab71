import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { selectIsPremium, type ContactRequest } from '@dmrdev/valtry';
import { getEmojiIcon } from '@/app/components/reactions/emoji';
import { PrimaryText } from '@/app/components/text';
import { withColon } from '@/app/helpers/labels';
import { leftToRight, truncate } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { i18n } from '@/app/i18n';
import { IconHeartReact } from '@/app/icons/chat';
import { IconArrowTop } from '@/app/icons/navigation';
import { SPACING, STYLES } from '@/app/theme';

import { getReactionText } from './highlighted';

interface ReactionBubbleProps {
  invitation: ContactRequest;
  withName: boolean;
}

/** Says under the sender's face what they liked. */
export function ReactionBubble({ invitation, withName }: ReactionBubbleProps) {
  const { getDico } = useDictionary();
  const isPremium = useSelector(selectIsPremium);
  const { from, message, reaction } = invitation;
  const text = getReactionText(reaction?.section_kind, getDico);
  const line = withName
    ? `${leftToRight(from?.name ?? '')} ${text.charAt(0).toLocaleLowerCase(i18n.locale)}${text.slice(1)}`
    : text;
  return (
    <View style={styles.bubble}>
      {from?.thumbnail && <IconArrowTop color={STYLES.GOLD_100} style={styles.arrow} />}
      {reaction?.react_type ? (
        getEmojiIcon(reaction.react_type, 20)
      ) : (
        <IconHeartReact height={20} width={20} />
      )}
      <View style={styles.words}>
        <PrimaryText fontStyle="italic" size={12}>
          {message ? withColon(line) : line}
        </PrimaryText>
        {message ? (
          <PrimaryText aria-hidden={!isPremium} fontStyle="italic" isBlur={!isPremium} size={12}>
            {truncate(message, 100)}
          </PrimaryText>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACE_8,
    paddingVertical: SPACING.SPACE_8,
    paddingHorizontal: SPACING.SPACE_16,
    borderRadius: SPACING.SPACE_24,
    backgroundColor: STYLES.GOLD_100,
  },
  arrow: { position: 'absolute', top: -10, left: '50%', marginLeft: -7.5 },
  words: { flexShrink: 1 },
});
