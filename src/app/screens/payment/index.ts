export { CardPayment } from './card/CardPayment';
export { followPayment } from './card/open-payment';
export { CongratulationPayment } from './confirmation/CongratulationPayment';
