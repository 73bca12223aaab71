export { Chat } from './Chat';
export { EphemeralPicture } from './view-once/EphemeralPicture';
