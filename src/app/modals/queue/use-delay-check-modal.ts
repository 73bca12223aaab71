import { use, useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';

import { addModalQueue, type ApplicationState } from '@dmrdev/valtry';
import { useOnChange } from '@/app/hooks/use-on-change';

import { ModalListContext } from '../host/registry';
import { isCompletionDue, isHighlightDue } from './rules';

/** Offers that leave the member alone at first: each is considered once, after so many seconds. */
const listTimeModal = [
  { entry: 'highlightInvitation', modal: 'highlightInvitation', delay: 30, isDue: isHighlightDue },
  { entry: 'evolve', modal: 'askEvolveProfile', delay: 210, isDue: isCompletionDue },
] as const;

/** Looks at them each time that the counters have been read. */
export function useDelayCheckModal() {
  const store = useStore<ApplicationState>();
  const list = use(ModalListContext);
  const isFetching = useSelector((state: ApplicationState) => state.statistic.isFetching);
  const [startedAt] = useState(Date.now);
  const considered = useRef(new Set<string>());

  useOnChange(isFetching, async () => {
    if (isFetching) return;
    const seconds = (Date.now() - startedAt) / 1000;
    for (const { entry, modal, delay, isDue } of listTimeModal) {
      if (seconds < delay || considered.current.has(entry) || !list[modal]) continue;
      considered.current.add(entry);
      if (await isDue(store.getState())) store.dispatch(addModalQueue(entry));
    }
  });
}
