export { ownCardService as cardService } from './own';
export type { CardError } from './types';
