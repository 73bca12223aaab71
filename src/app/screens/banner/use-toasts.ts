import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useOnChange, useOnValue } from '@/app/hooks/use-on-change';

import type { Banner } from './use-banner';

/** Shows the messages that any part of the app leaves in the store. */
export function useToasts({ isOpen, show, hide }: Banner) {
  const { getDico } = useDictionary();
  const { message, type, count } = useSelector((state: ApplicationState) => state.showMessage);
  useOnValue(count, () => {
    if (!message || message === 'invalid_token') return;
    const kind = type === 'success' ? 'success' : 'error';
    show({ kind, text: getDico(message), canHoldLinks: true });
  });
  useOnChange(message, () => {
    if (!message && isOpen) hide();
  });
}
