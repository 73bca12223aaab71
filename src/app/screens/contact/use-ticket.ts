import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { UnknownAction } from 'redux';

import { getTicketCategories, type ApplicationState } from '@dmrdev/valtry';
import type { FormProps } from '@/app/forms';
import { useOnChange } from '@/app/hooks/use-on-change';
import { hideKeyboard } from '@/platform/keyboard';

import type { TicketValues } from './ticket';

/** What the member wrote stays in the form until the server has confirmed it. */
export function useTicket(form: FormProps<TicketValues>, onSent: () => void) {
  const dispatch = useDispatch();
  const { categories = [], error } = useSelector((state: ApplicationState) => state.ticketCategory);
  const ticket = useSelector((state: ApplicationState) => state.ticket);
  // From the press on: the request may have to wait for its turn.
  const [isSending, setIsSending] = useState(false);

  useEffect(() => void dispatch(getTicketCategories()), [dispatch]);

  useOnChange(ticket, (before) => {
    if (!isSending || !before.isFetching || ticket.isFetching) return;
    if (!ticket.error && ticket.data?.success?.message) return onSent();
    setIsSending(false);
    // The server may have used the token up.
    form.change('captcha', '');
  });

  return {
    topics: categories,
    /** Without a topic nothing can be sent. */
    retryTopics:
      error && !categories.length ? () => void dispatch(getTicketCategories()) : undefined,
    isSending,
    submit: (toAction: (values: TicketValues) => Promise<UnknownAction>) =>
      form.handleSubmit(async (values) => {
        hideKeyboard();
        setIsSending(true);
        dispatch(await toAction(values));
      }),
  };
}
