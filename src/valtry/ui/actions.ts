export * from '../core/error-actions';
export * from './modal-actions';
export * from './service-actions';
export * from './toast-actions';
