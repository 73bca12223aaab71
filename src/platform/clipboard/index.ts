import * as Clipboard from 'expo-clipboard';

/** Empty when the system refused. */
export const readClipboard = () => Clipboard.getStringAsync().catch(() => '');
