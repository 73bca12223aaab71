export { LinksInText } from './LinksInText';
export { TextRenderer } from './TextRenderer';
