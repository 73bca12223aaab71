/*
 * Draws the box that stands for a view-once photo among the messages. The message's options are
 * reduced to one of three states, and that state, together with who sent the photo, settles the
 * text, the icon, the colours and what a press does.
 */
import { StyleSheet } from 'react-native';

import type { MessageDetail } from '@dmrdev/valtry';
import { Centered, IconInCircleBox } from '@/app/components/containers';
import { Glyph } from '@/app/components/Glyph';
import { Span } from '@/app/components/text';
import { LoadingMaterialIndicator } from '@/app/components/waiting/LoadingMaterialIndicator';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconPickPhoto } from '@/app/icons/photos';
import { IconEyeSlash } from '@/app/icons/verification';
import { STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { formatDay, isPhotoSeen } from '../rows/row-rules';
import { usePhotoActions } from './use-photo-actions';

interface EphemeralPlaceholderProps {
  message: MessageDetail;
  isMine: boolean;
  onToggleTime: () => void;
}

/** Dictionary keys, for the sender and for the receiver. */
const TEXTS = {
  flagged: ['sensitive_content', 'inapprociate_content'],
  seen: ['ephemeral_receiver_read_at', 'ephemeral_sender_read_at'],
  unseen: ['ephemeral_sender_not_read', 'ephemeral_receiver_not_read'],
};

const INK = STYLES.NEUTRAL_BLUE_900;

/** Stands for a view-once photo, which the list itself never shows. */
export function EphemeralPlaceholder({ message, isMine, onToggleTime }: EphemeralPlaceholderProps) {
  const { getDico } = useDictionary();
  const { view } = usePhotoActions(message);
  const { ephemeral, ephemeral_blocked, ephemeral_ignored, read_at } = message.options ?? {};
  // Seen is tested first: a blocked photo that has been looked at counts as `seen`, loses its
  // flagged look and toggles the time when pressed.
  const state = isPhotoSeen(message) ? 'seen' : ephemeral_blocked ? 'flagged' : 'unseen';
  const isFlagged = state === 'flagged';
  // The sender's own photo gets a tint unless the message answers another one; then `inAnswer`
  // sets margins instead.
  const isTinted = isMine && !message.parentMessage;
  // Only the receiver reads the day beside the text; the sender gets a check mark.
  const day = state === 'seen' && !isMine ? formatDay(read_at) : '';

  function press() {
    // A seen or ignored photo toggles the time for both sides. Otherwise only the receiver of an
    // unseen, unflagged photo gets to `view`; a press does nothing for the sender, or on a flagged
    // photo that isn't ignored.
    if (state === 'seen' || ephemeral_ignored) onToggleTime();
    else if (!isMine && !isFlagged) view();
  }

  // In the style list `flagged` stands after `tinted`, so its background wins when both apply. The
  // text takes index 0 for the sender and 1 for the receiver: seen and mine gives
  // `ephemeral_receiver_read_at`. `trim` removes the space that an empty day leaves behind.
  return (
    <Touchable
      activeOpacity={0.8}
      onPress={press}
      style={[
        styles.box,
        message.parentMessage && styles.inAnswer,
        isTinted && styles.tinted,
        isFlagged && styles.flagged,
      ]}
      testID="view-once"
    >
      <IconInCircleBox color={isTinted || isFlagged ? STYLES.WHITE : STYLES.SAPPHIRE_200} size={40}>
        {!isFlagged ? (
          <IconPickPhoto color={INK} height={20} width={20} />
        ) : ephemeral_ignored ? (
          <Glyph color={INK} name="alert" size={20} />
        ) : (
          <IconEyeSlash height={16} width={16} />
        )}
      </IconInCircleBox>
      <Span fontFamily={isFlagged ? STYLES.FONT_WORKSANS_SB : undefined} style={styles.text}>
        {`${getDico(TEXTS[state][isMine ? 0 : 1])} ${day}`.trim()}
      </Span>
      {state === 'seen' && isMine && <Glyph color={INK} name="check" size={20} />}
      {ephemeral === 'loading' && (
        <Centered style={styles.cover}>
          <LoadingMaterialIndicator color={STYLES.GREEN_400} size={40} />
        </Centered>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minWidth: 170,
    padding: 12,
    paddingRight: 24,
    borderRadius: 8,
  },
  inAnswer: { margin: 4, marginTop: 12 },
  tinted: { backgroundColor: STYLES.SAPPHIRE_200 },
  flagged: { backgroundColor: STYLES.CRIMSON_050 },
  text: { flexShrink: 1 },
  cover: {
    ...StyleSheet.absoluteFill,
    borderRadius: 8,
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
});
