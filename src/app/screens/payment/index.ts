export { CardPayment } from './card/CardPayment';
export { CongratulationPayment } from './confirmation/CongratulationPayment';
