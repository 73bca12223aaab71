import { useEffect, useState } from 'react';

import { report, sameId, type Id } from '@dmrdev/valtry';
import { useUnfinished } from '@/app/hooks/use-unfinished';
import { storage } from '@/platform/storage';

/**
 * The message to one member. What the offers stood in the way of is kept and comes back once, also
 * after a purchase, which restarts the app.
 */
export function useDraft(to?: Id) {
  const [text, setText] = useState('');
  useUnfinished(`invitation ${to}`, text || undefined, setText);

  useEffect(() => {
    const takeKept = async () => {
      const kept = JSON.parse((await storage.getItem('keptInvitation')) ?? '{}');
      if (!sameId(kept.to, to)) return;
      setText((typed) => typed || kept.text);
      await storage.removeItem('keptInvitation');
    };
    takeKept().catch(report('bringing a message back'));
  }, [to]);

  function keep() {
    const kept = { to, text: text.trim() };
    if (kept.text) void storage.setItem('keptInvitation', JSON.stringify(kept));
  }

  return { text, setText, keep };
}
