import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';

/** What a member had written when they went to buy a super invitation. */
let kept: { between: string; text: string } | undefined;

const forgetKept = () => {
  kept = undefined;
};
const keep = (between: string, text: string) => {
  kept = { between, text };
};

/** The message to one member; a kept one comes back once, and only to its author. */
export function useDraft(to?: number) {
  const from = useSelector((state: ApplicationState) => state.monprofil.monprofil.uuid);
  const between = `${from}>${to}`;
  const [text, setText] = useState(() => (kept?.between === between ? kept.text : ''));
  useEffect(() => {
    if (kept?.between === between) forgetKept();
  }, [between]);
  return { text, setText, forgetKept, keep: () => keep(between, text.trim()) };
}
