import { useEffect, useState, type ComponentType } from 'react';

import { hideKeyboard } from '@/platform/keyboard';
import { listenToSms } from '@/platform/sms';

function useSmsCode() {
  const [otp, setOtp] = useState('');
  useEffect(() => {
    let isGone = false;
    let stop: (() => void) | undefined;

    function readCode(text: string) {
      if (!text || isGone) return;
      const code = /\d{4}/.exec(text)?.[0];
      if (code) setOtp(code);
      hideKeyboard();
    }

    listenToSms(readCode).then(
      (end) => {
        // The member may have left before the listening began.
        if (isGone) end();
        else stop = end;
      },
      () => {},
    );
    return () => {
      isGone = true;
      stop?.();
    };
  }, []);
  return otp;
}

/** Gives a component the four digits that an SMS brings. */
export const androidGetOtp =
  () =>
  <Own extends object>(Component: ComponentType<Own & { otp: string }>) => {
    const WithOtp = (props: Own) => <Component {...props} otp={useSmsCode()} />;
    return WithOtp;
  };
