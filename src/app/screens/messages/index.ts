export { Messages } from './Messages';
export { ServiceMessage } from './service/ServiceMessage';
