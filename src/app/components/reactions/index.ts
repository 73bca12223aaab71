export { DynamicImage } from './DynamicImage';
export { getEmojiIcon } from './emoji';
export { FloatingEmoji } from './FloatingEmoji';
