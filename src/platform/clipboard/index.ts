import * as Clipboard from 'expo-clipboard';

/** False when the system refused. */
export const copyText = (text: string) => Clipboard.setStringAsync(text).catch(() => false);

/** Empty when the system refused. */
export const readClipboard = () => Clipboard.getStringAsync().catch(() => '');
