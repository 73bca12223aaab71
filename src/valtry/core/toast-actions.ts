import { action } from './state/action';

/** A dictionary key or the server's own text, shown as a toast. */
export const displaySuccess = action('SHOW_SUCCESS_MESSAGE', (message: string) => ({ message }));
export const displayError = action('SHOW_ERROR_MESSAGE', (message: string) => ({ message }));
