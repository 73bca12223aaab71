export { PopupMenu } from './PopupMenu';
export { PopupOptions } from './PopupOptions';
export { useViewPopupContext, ViewPopupProvider } from './ViewPopupContext';
export { ViewPopupMenu } from './ViewPopupMenu';
export { ViewPopupOptions } from './ViewPopupOptions';
