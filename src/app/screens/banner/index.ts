export { MessageComponent } from './MessageComponent';
export { XmppMessages } from './XmppMessages';
