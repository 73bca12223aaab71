import { useState } from 'react';

import { useTimeout } from '@/app/hooks/use-timeout';

const SHOWN_FOR = 2000;

/** The dictionary key of a warning that goes away by itself, and the function that raises one. */
export function useWarning() {
  const [warning, setWarning] = useState<{ key: string }>();
  useTimeout(() => setWarning(undefined), Boolean(warning) && SHOWN_FOR, warning);
  return [warning?.key ?? '', (key: string) => setWarning({ key })] as const;
}
