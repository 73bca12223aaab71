/*
 * Writes the small lines under a view-once photo. `notice` selects at most one of three blocks,
 * while the line about a capture depends on the message's options and can stand above any of them.
 * Links open their dialogs through the chat context, and cancelling goes through usePhotoActions.
 */
import { StyleSheet } from 'react-native';

import type { MessageDetail } from '@dmrdev/valtry';
import { Row } from '@/app/components/containers';
import { Glyph } from '@/app/components/Glyph';
import { Link } from '@/app/components/Link';
import { TextRenderer } from '@/app/components/rich-text/TextRenderer';
import { Span } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconLightning } from '@/app/icons/chat';
import { STYLES } from '@/app/theme';

import { useChat, type Dialog } from '../chat-context';
import type { getPhotoNotice } from '../rows/row-rules';
import { usePhotoActions } from './use-photo-actions';

interface PhotoNoticesProps {
  message: MessageDetail;
  isMine: boolean;
  /**
   * Taken from the return type of getPhotoNotice, so the comparisons below are checked against the
   * values that it can really give.
   */
  notice: ReturnType<typeof getPhotoNotice>;
}

const GREY = STYLES.NEUTRAL_BLUE_700;
const SMALL = { size: 12, color: GREY, fontFamily: STYLES.FONT_WORKSANS_M };
/**
 * `as const` keeps 'underline' a literal type; widened to string, it wouldn't fit the text
 * decoration property.
 */
const LINK = {
  ...SMALL,
  fontFamily: STYLES.FONT_WORKSANS_SB,
  textDecorationLine: 'underline',
} as const;

/** Under a view-once photo: that it was captured, and what becomes of a flagged one. */
export function PhotoNotices({ message, isMine, notice }: PhotoNoticesProps) {
  const { getDico } = useDictionary();
  const { partner, openDialog } = useChat();
  const { cancelSending } = usePhotoActions(message);

  // Both uses look the same but lead to different dialogs: `send-warning`, which needs the
  // message, and `blocked-photo`, which takes none.
  const readMore = (dialog: Dialog) => (
    <Link
      hitSlop={4}
      onPress={() => openDialog(dialog)}
      text={getDico('read_more')}
      textStyle={styles.link}
    />
  );

  // Only the sender is told of a capture. `Boolean` matters there: a bare 0 or empty string would
  // be rendered as a child outside a text element, which React Native doesn't allow. In the
  // warning, the bold part of the dictionary text is what can be pressed, and it opens
  // `view-warning` for this message.
  return (
    <>
      {isMine && Boolean(message.options?.ephemeral_captured) && (
        <Row style={styles.captured}>
          <IconLightning />
          <Span size={12} style={styles.shrinking}>
            {getDico('pseudo_made_screenshot', { pseudo: partner.name })}
          </Span>
        </Row>
      )}
      {notice === 'awaiting' && (
        <>
          <Link
            accessibilityRole="button"
            color={GREY}
            font={STYLES.FONT_WORKSANS_M}
            hitSlop={4}
            onPress={cancelSending}
            size={11}
            text={getDico('long_press_to_cancel')}
          />
          {readMore({ name: 'send-warning', about: message })}
        </>
      )}
      {notice === 'cancelled' && (
        <Row style={styles.cancelled}>
          <Span {...SMALL}>{getDico('sending_cancelled')}</Span>
          <Glyph color={GREY} name="cancel" size={16} />
        </Row>
      )}
      {notice === 'warning' && (
        <>
          <TextRenderer
            boldTextProps={LINK}
            onClickBold={() => openDialog({ name: 'view-warning', about: message })}
            regularTextProps={SMALL}
            textProps={SMALL}
          >
            {getDico('view_photo_confirm')}
          </TextRenderer>
          {readMore({ name: 'blocked-photo' })}
        </>
      )}
    </>
  );
}

/**
 * `link` gives the look of LINK again, as a style for `textStyle`, where LINK is a set of text
 * props; change both together.
 */
const styles = StyleSheet.create({
  link: {
    fontSize: 12,
    color: GREY,
    fontFamily: STYLES.FONT_WORKSANS_SB,
    textDecorationLine: 'underline',
  },
  captured: {
    maxWidth: '90%',
    gap: 6,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: STYLES.WHITE,
    boxShadow: '0 1px 4px rgba(132, 142, 159, 0.2)',
  },
  shrinking: { flexShrink: 1 },
  cancelled: { gap: 4 },
});
