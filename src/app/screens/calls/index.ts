export { line } from '@/app/service/call/line';

export { Call } from './Call';
export { CallFeedback } from './feedback/CallFeedback';
export { IncomingCall } from './IncomingCall';
