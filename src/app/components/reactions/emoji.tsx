import {
  EmojiClap,
  EmojiHeartEye,
  EmojiHearts,
  EmojiLaugh,
  EmojiLike,
  EmojiPray,
} from '@/app/icons/emojis';

const EMOJIS = new Map([
  ['clap', EmojiClap],
  ['smile', EmojiHeartEye],
  ['like', EmojiLike],
  ['heart', EmojiHearts],
  ['laugh', EmojiLaugh],
  ['pray', EmojiPray],
]);

/** The emoji of a reaction; nothing for one that the app doesn't know. */
export function getEmojiIcon(reactType: string | undefined, size: number) {
  const Emoji = EMOJIS.get(reactType ?? '');
  return Emoji ? <Emoji height={size} width={size} /> : null;
}
