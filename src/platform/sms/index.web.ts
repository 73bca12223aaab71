import type { ListenToSms } from './types';

/** Some phones' browsers ask the member, then give the code of an SMS meant for this page. */
export const listenToSms: ListenToSms = async (listener) => {
  if (!('OTPCredential' in window)) throw new Error('No SMS reader');
  const stop = new AbortController();
  const request = { otp: { transport: ['sms'] }, signal: stop.signal };
  navigator.credentials.get(request as CredentialRequestOptions).then(
    (credential) => listener((credential as { code?: string } | null)?.code ?? ''),
    () => {},
  );
  return () => stop.abort();
};
