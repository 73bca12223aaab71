import type { ListenToSms } from './types';

/** This build holds no SMS reader: the keyboard offers the code, or the member types it. */
export const listenToSms: ListenToSms = () => Promise.reject(new Error('No SMS reader'));
