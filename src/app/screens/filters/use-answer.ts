import { useRef } from 'react';

interface Answering<Data> {
  sendModalEvent: (data: Data) => void;
  onDismiss: () => void;
}

/** Reports and closes. A second press while the modal slides away reports nothing. */
export function useAnswer<Data>({ sendModalEvent, onDismiss }: Answering<Data>) {
  const isSent = useRef(false);
  return (data: Data) => {
    if (!isSent.current) sendModalEvent(data);
    isSent.current = true;
    onDismiss();
  };
}
