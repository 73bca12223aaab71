import { startOtpListener } from 'react-native-otp-verify';

import type { ListenToSms } from './types';

/** The module reports the end of its five minutes as if that were an SMS. */
const TIME_IS_UP = 'Timeout Error.';

/** The system hands over only SMS that end with this app's hash, and asks for no permission. */
export const listenToSms: ListenToSms = async (listener) => {
  const subscription = await startOtpListener((text) => text !== TIME_IS_UP && listener(text));
  return () => subscription.remove();
};
