import { reloadAppAsync } from 'expo';

/** Starts the whole app anew, at once. */
export const restartApp = () => void reloadAppAsync();
