export * from './offer-actions';
export * from './payment-actions';
export * from './product-actions';
export * from './subscription-modal-actions';
