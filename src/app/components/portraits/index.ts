export { Avatar } from './Avatar';
export { AvatarProfile } from './AvatarProfile';
export { GroupPersentageMatchProfile } from './GroupPersentageMatchProfile';
export { ImageMaxHeight } from './ImageMaxHeight';
