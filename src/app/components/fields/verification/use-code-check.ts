import { useState } from 'react';
import { useDispatch } from 'react-redux';

import { displayError } from '@dmrdev/valtry';
import type { FormProps } from '@/app/forms/types';
import { mayTryCode } from '@/app/helpers/request-counters';
import { useOnChange } from '@/app/hooks/use-on-change';
import { useTimeout } from '@/app/hooks/use-timeout';

import { type CodeValues, readCode } from './validators';

/** Half corrected, a code would cost a try: it goes out once no key has come for this long. */
const REST = 1000;

interface CodeCheck {
  counters: Parameters<typeof mayTryCode>[0];
  /** The slice of the request that `send` starts. */
  check: { isFetching: boolean; error?: string };
  send: (code: string) => void;
}

/**
 * A full code has no button: it goes out by itself, and leaves the boxes when it is refused. One
 * that was corrected meanwhile stays there, and goes out next.
 */
export function useCodeCheck(
  { values, reset }: Pick<FormProps<CodeValues>, 'values' | 'reset'>,
  { counters, check, send }: CodeCheck,
) {
  const dispatch = useDispatch();
  const code = readCode(values.checkCode);
  /** What went out of these boxes last; empty as long as nothing did. */
  const [sent, setSent] = useState('');
  const isSent = code !== '' && code === sent;

  function empty() {
    reset();
    setSent('');
  }

  async function submit() {
    setSent(code);
    if (await mayTryCode(counters)) return send(code);
    empty();
    dispatch(displayError('send_code_max_time'));
  }

  // The refused one, too, may be put back.
  const isDue = code !== '' && !check.isFetching && (!isSent || Boolean(check.error));
  useTimeout(submit, isDue && (sent ? REST : 0), code);

  useOnChange(check.isFetching, () => {
    if (check.isFetching) return;
    if (!check.error) setSent(code);
    else if (isSent) empty();
  });

  return { isCorrected: sent !== '' && !isSent, empty };
}
