import { StyleSheet, View } from 'react-native';

import type { Message } from '@dmrdev/valtry';
import { Glyph } from '@/app/components/Glyph';
import { BaseText, Span } from '@/app/components/text';
import { PulsingDots } from '@/app/components/waiting/PulsingDots';
import { capitalize } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconEyeOff } from '@/app/icons/verification';
import type { Typing } from '@/app/screens/chat/use-typists';
import { STYLES } from '@/app/theme';

import { rowStyles } from '../row-styles';
import { getPreview } from './thread-rules';

/** The last message of a conversation, or what the partner does just now. */
export function ThreadPreview({ thread, typing }: { thread: Message; typing?: Typing }) {
  const { getDico } = useDictionary();
  const preview = getPreview(thread, Boolean(typing));

  switch (preview.kind) {
    case 'new':
      return (
        <BaseText numberOfLines={1} style={[rowStyles.previewText, styles.invitation]}>
          {getDico('start_conversation')}
        </BaseText>
      );
    case 'typing':
      return (
        <>
          {typing === 'voice' && <Glyph color={STYLES.GREEN_400} name="microphone" size={16} />}
          <BaseText numberOfLines={1} style={[rowStyles.previewText, styles.typing]}>
            {capitalize(
              getDico(typing === 'voice' ? 'recording_a_voice_message' : 'message_is_typing'),
            )}
          </BaseText>
          <PulsingDots color={STYLES.GREEN_400} size={4} />
        </>
      );
    case 'gif':
    case 'photo':
      return (
        <>
          <View style={styles.dashed}>
            <Glyph color={GREY} name={preview.kind === 'gif' ? 'gif' : 'image'} size={18} />
          </View>
          <Line text={getDico(preview.kind === 'gif' ? 'message_gif' : 'message_image')} />
        </>
      );
    case 'voice':
      return (
        <View style={styles.voice}>
          <Glyph color={STYLES.NEUTRAL_BLUE_900} name="microphone" size={16} />
          <Span size={10}>{preview.text}</Span>
        </View>
      );
    case 'notice':
      return <Line text={getDico(preview.text)} />;
    case 'text':
      return <Line lines={2} text={preview.text} />;
  }
}

const Line = ({ text, lines = 1 }: { text: string; lines?: number }) => (
  <BaseText numberOfLines={lines} style={rowStyles.previewText}>
    {text}
  </BaseText>
);

/** For members who may not read the last message from the list. Nothing of it is drawn. */
export function MaskedPreview() {
  const { getDico } = useDictionary();
  return (
    <>
      <Span aria-hidden isBlur numberOfLines={1} style={styles.behind}>
        {getDico('notifications_send_message')}
      </Span>
      <IconEyeOff isFullOutline />
      <Span numberOfLines={1} size={16}>
        {getDico('read_message')}
      </Span>
    </>
  );
}

const GREY = STYLES.NEUTRAL_BLUE_600;

const styles = StyleSheet.create({
  invitation: {
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: 11,
    overflow: 'hidden',
    fontSize: 12,
    color: STYLES.WHITE,
    backgroundColor: STYLES.NEUTRAL_BLUE_900,
  },
  typing: { color: STYLES.GREEN_600 },
  dashed: { padding: 2, borderWidth: 1, borderStyle: 'dashed', borderRadius: 6, borderColor: GREY },
  voice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 12,
    backgroundColor: STYLES.GREEN_050,
  },
  behind: { position: 'absolute', left: 24 },
});
