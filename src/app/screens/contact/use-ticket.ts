import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { UnknownAction } from 'redux';

import { getTicketCategories, type ApplicationState } from '@dmrdev/valtry';
import type { FormProps } from '@/app/forms/types';
import { useIsMounted } from '@/app/hooks/use-is-mounted';
import { useOwnRequest } from '@/app/hooks/use-own-request';
import { hideKeyboard } from '@/platform/keyboard';

import type { TicketValues } from './ticket';

/**
 * What was written stays in the form until the server has confirmed it; with `inWords` an answer
 * without a text confirms nothing.
 */
export function useTicket(form: FormProps<TicketValues>, onSent: () => void, inWords = false) {
  const dispatch = useDispatch();
  const { categories = [], error } = useSelector((state: ApplicationState) => state.ticketCategory);
  const { send } = useOwnRequest('ticket');
  const isMounted = useIsMounted();
  // From the press on, and until the page has gone.
  const [isSending, setIsSending] = useState(false);

  useEffect(() => void dispatch(getTicketCategories()), [dispatch]);

  return {
    topics: categories,
    /** Without a topic nothing can be sent. */
    retryTopics:
      error && !categories.length ? () => void dispatch(getTicketCategories()) : undefined,
    isSending,
    /** The form stays as it is where no action comes. */
    submit: (toAction: (values: TicketValues) => Promise<UnknownAction | undefined>) =>
      form.handleSubmit(async (values) => {
        hideKeyboard();
        setIsSending(true);
        const action = await toAction(values);
        const sent = action && isMounted() ? await send(action) : undefined;
        if (!isMounted()) return;
        if (sent && !sent.error && (!inWords || sent.data?.success?.message)) return onSent();
        setIsSending(false);
        // The server may have used the token up.
        form.change('captcha', '');
      }),
  };
}
