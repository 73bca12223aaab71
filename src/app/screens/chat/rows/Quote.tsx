import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { kindOf, type MessageDetail, type MessageKind, type ParentMessage } from '@dmrdev/valtry';
import { IconInCircleBox, Row } from '@/app/components/containers';
import { HeardText, Span } from '@/app/components/text';
import { shorten } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconPickPhoto } from '@/app/icons/photos';
import { STYLES } from '@/app/theme';

import { useChat } from '../chat-context';
import { toParentMessage } from '../outgoing';
import { VoiceMessagePlayer } from '../voice/VoiceMessagePlayer';
import { DeletedGif, useIsGifComing } from './GifMessage';
import { useQuoted } from './quoted';
import { formatDay, isOwn } from './row-rules';

interface QuoteProps {
  /** The answer. */
  message: MessageDetail;
  /** What the answer says of the other message. */
  parent: ParentMessage;
  isMine: boolean;
}

export const QUOTE_LENGTH = 50;

/** The message that an answer is about, as it was written. */
export function Quote({ message, parent: claimed, isMine }: QuoteProps) {
  const { getDico } = useDictionary();
  const { me, partner, uuid } = useChat();
  const { quoted, isComing } = useQuoted(message);
  const parent = toParentMessage(quoted) ?? (isMine ? claimed : undefined);
  if (!parent) return isComing && <ComingQuote />;
  const isPartners = quoted ? !isOwn(quoted, uuid) : isMine;
  const { body, read_at, voice: voice_uuid } = parent;
  // Of a photo only its opening is quoted.
  const ephemeral = read_at && parent.ephemeral;
  const kind = kindOf({ body, options: { ...parent, ephemeral, voice_uuid } });
  if (!kind) return null;
  const name = isPartners ? partner.name : me.name;
  return (
    <View style={styles.quote} testID="quote">
      <HeardText>{getDico('reply_to', { name })}</HeardText>
      <Span aria-hidden fontFamily={STYLES.FONT_WORKSANS_SB} numberOfLines={1} size={12}>
        {name}
      </Span>
      <View style={styles.box}>{CONTENTS[kind]({ message, parent })}</View>
    </View>
  );
}

/** As high as a short text, so that the chat stays where it is. */
const ComingQuote = () => (
  <View aria-hidden style={styles.quote}>
    <Span size={12}> </Span>
    <View style={styles.box}>
      <Span lineHeight={22}> </Span>
    </View>
  </View>
);

function Gif({ uri }: { uri?: string }) {
  const isComing = useIsGifComing(!uri);
  if (!uri && !isComing) return <DeletedGif />;
  return (
    <Row style={styles.pair}>
      <Image accessibilityLabel="" recyclingKey={uri} source={uri} style={styles.still} />
      <View>
        <Span fontFamily={STYLES.FONT_WORKSANS_B} size={16}>
          [GIF]
        </Span>
        <Span>Giphy</Span>
      </View>
    </Row>
  );
}

function OpenedPhoto({ time }: { time?: number }) {
  const { getDico } = useDictionary();
  return (
    <Row style={styles.pair}>
      <IconInCircleBox size={36}>
        <IconPickPhoto height={20} width={20} />
      </IconInCircleBox>
      <Span color={STYLES.NEUTRAL_BLUE_700} size={15} style={styles.text}>
        {getDico('ephemeral_sender_read_at')} {formatDay(time)}
      </Span>
    </Row>
  );
}

type Content = (quote: Pick<QuoteProps, 'message' | 'parent'>) => ReactNode;

const text: Content = ({ parent }) => (
  <Span color={STYLES.NEUTRAL_BLUE_700} lineHeight={22} numberOfLines={3}>
    {shorten(parent.body ?? '', QUOTE_LENGTH)}
  </Span>
);

const CONTENTS: Record<MessageKind, Content> = {
  gif: ({ message: { parentMessage: claimed }, parent: { giphy, giphyImages } }) => {
    // The app looks GIFs up for the messages that it holds, and for what they quote.
    const images = giphyImages ?? (claimed?.giphy === giphy ? claimed?.giphyImages : undefined);
    return <Gif uri={images?.fixed_width_small_still?.url} />;
  },
  photo: ({ parent }) => <OpenedPhoto time={parent.read_at} />,
  voice: ({ message, parent }) => (
    <VoiceMessagePlayer
      quotedIn={message.id}
      threadId={message.threadId}
      voice={parent}
      voiceUuid={parent.voice}
    />
  ),
  reveal: text,
  call: text,
  text,
};

const styles = StyleSheet.create({
  quote: { gap: 6, paddingHorizontal: 12, paddingTop: 12 },
  box: {
    padding: 8,
    borderLeftWidth: 4,
    borderRadius: 8,
    borderTopLeftRadius: 4,
    borderBottomLeftRadius: 4,
    borderColor: STYLES.GREEN_500,
    backgroundColor: STYLES.SAPPHIRE_200,
  },
  pair: { gap: 12 },
  still: { width: 56, height: 56, borderRadius: 8 },
  text: { flexShrink: 1 },
});
