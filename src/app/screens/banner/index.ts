export { XmppMessages } from './XmppMessages';
