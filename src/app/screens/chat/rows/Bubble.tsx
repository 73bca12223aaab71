import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import type { MessageDetail, MessageKind } from '@dmrdev/valtry';
import { BaseText } from '@/app/components/text';
import { FeelingIcons } from '@/app/constants/tables';
import { STYLES } from '@/app/theme';

import { AudioCallItem } from '../calls/AudioCallItem';
import { EphemeralPlaceholder } from '../view-once/EphemeralPlaceholder';
import { VoiceMessagePlayer } from '../voice/VoiceMessagePlayer';
import { GifMessage } from './GifMessage';
import { Quote } from './Quote';
import { Writer } from './Writer';

/** A notice stands without one. */
type BubbleKind = Exclude<MessageKind, 'reveal'>;

interface BubbleProps {
  message: MessageDetail;
  kind: BubbleKind;
  isMine: boolean;
  onPress: () => void;
}

const SHORT_TEXT = 5;

/** What a message holds, under what it answers, with the reaction to it. */
export function Bubble(props: BubbleProps) {
  const { message, kind, isMine, onPress } = props;
  const { parentMessage, options, body = '' } = message;
  const reaction = FeelingIcons.find(({ name }) => name === options?.feeling);
  const isShort = kind === 'text' && !parentMessage && body.length < SHORT_TEXT;
  const holdsButtons = kind === 'voice' || kind === 'photo' || Boolean(parentMessage?.voice);

  return (
    // A phone's screen reader reads it as a whole, unless there are buttons to be reached in it.
    <Pressable
      accessible={!holdsButtons}
      onPress={onPress}
      style={[
        styles.bubble,
        kind === 'text' && isMine && !parentMessage && styles.mine,
        kind === 'gif' && styles.framed,
        kind === 'voice' && styles.framed,
        kind === 'voice' && !parentMessage && styles.pill,
        kind === 'call' && styles.call,
        reaction && styles.aboveReaction,
      ]}
      tabIndex={-1}
    >
      <Writer message={message} />
      {parentMessage && <Quote isMine={isMine} message={message} parent={parentMessage} />}
      {CONTENTS[kind](props)}
      {reaction && (
        <View style={[styles.reaction, { right: isShort ? 4 : 15 }]} testID="reaction">
          <BaseText style={styles.emoji}>{reaction.emoji}</BaseText>
        </View>
      )}
    </Pressable>
  );
}

const CONTENTS: Record<BubbleKind, (props: BubbleProps) => ReactNode> = {
  gif: ({ message: { options = {}, parentMessage } }) => (
    <GifMessage isAnswer={Boolean(parentMessage)} options={options} />
  ),
  photo: ({ message, isMine, onPress }) => (
    <EphemeralPlaceholder isMine={isMine} message={message} onToggleTime={onPress} />
  ),
  voice: ({ message: { options = {}, threadId, parentMessage } }) => (
    <VoiceMessagePlayer
      isAnswer={Boolean(parentMessage)}
      isSending={options.sending}
      threadId={threadId}
      voice={options}
      voiceUuid={options.voice_uuid}
    />
  ),
  call: ({ message, isMine }) => <AudioCallItem isMe={isMine} options={message.options ?? {}} />,
  text: ({ message }) => (
    <BaseText style={styles.text} testID="message-text">
      {message.body}
    </BaseText>
  ),
};

const styles = StyleSheet.create({
  bubble: {
    flexShrink: 1,
    borderRadius: 8,
    backgroundColor: STYLES.WHITE,
    boxShadow: '0 0 4px rgba(132, 142, 159, 0.06)',
  },
  // Its colour is close to the wallpaper's.
  mine: { backgroundColor: STYLES.SAPPHIRE_200, boxShadow: '0 1px 2px rgba(42, 75, 85, 0.25)' },
  framed: { borderWidth: 1, borderColor: STYLES.SEA_050 },
  pill: { borderRadius: 32 },
  call: { backgroundColor: STYLES.NEUTRAL_BLUE_100, boxShadow: 'none' },
  text: {
    padding: 12,
    fontSize: 16,
    lineHeight: 22,
    fontFamily: STYLES.FONT_WORKSANS_R,
    color: STYLES.NEUTRAL_BLUE_900,
  },
  aboveReaction: { marginBottom: 8 },
  reaction: {
    position: 'absolute',
    bottom: -12,
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: STYLES.WHITE,
  },
  emoji: { fontSize: 18, lineHeight: 22, color: STYLES.BLACK },
});
