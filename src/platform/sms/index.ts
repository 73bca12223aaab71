import type { ListenToSms } from './types';

/** An iPhone lets no app read SMS: its keyboard offers the code. */
export const listenToSms: ListenToSms = () => Promise.reject(new Error('No SMS reader'));
