export { SuccessSkipModal } from './SuccessSkipModal';
