import { useEffect, useState } from 'react';

const SHOWN_FOR = 2000;

/** The dictionary key of a warning that goes away by itself, and the function that raises one. */
export function useWarning() {
  const [warning, setWarning] = useState<{ key: string }>();
  useEffect(() => {
    if (!warning) return;
    const timer = setTimeout(() => setWarning(undefined), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [warning]);
  return [warning?.key ?? '', (key: string) => setWarning({ key })] as const;
}
