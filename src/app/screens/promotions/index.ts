export { ApplyCodeSuccess } from './code/ApplyCodeSuccess';
export { EnterCode } from './code/EnterCode';
export { PromoSubscription } from './sale/PromoSubscription';
export { SalePromo } from './sale/SalePromo';
