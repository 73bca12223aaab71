export * from './chat-actions';
export * from './ephemeral-actions';
export * from './gif-actions';
export * from './send-actions';
export * from './side-actions';
export * from './thread-actions';
export { MessageActionsTypes } from './types';
