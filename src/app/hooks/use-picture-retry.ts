import { useEffect, useState } from 'react';

import { picturesRetry } from '@/app/helpers/pictures-retry';

/** Gives a picture's `key` and `onError`: one that has failed is drawn anew at the next chance. */
export function usePictureRetry() {
  const [{ attempt, hasFailed }, setState] = useState({ attempt: 0, hasFailed: false });
  useEffect(() => {
    if (hasFailed)
      return picturesRetry.on(() => setState({ attempt: attempt + 1, hasFailed: false }));
  }, [attempt, hasFailed]);
  return { attempt, onError: () => setState({ attempt, hasFailed: true }) };
}
