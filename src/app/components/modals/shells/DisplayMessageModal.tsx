// No screen uses this at the moment.

import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { hideMessage, type ApplicationState } from '@dmrdev/valtry';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useOnValue } from '@/app/hooks/use-on-change';
import { useTimeout } from '@/app/hooks/use-timeout';
import { MessageComponent, NoticeText } from '../MessageComponent';

import { TopBand } from '../TopBand';

interface DisplayMessageModalProps {
  /** A notice of the caller's own; it needs `clearMessageCustom`, which is called once it shows. */
  messageCustom?: string;
  clearMessageCustom?: () => void;
  /** Draws nothing, and leaves every message to the app-wide banner. */
  onlyIOS?: boolean;
}

const SHOWN_FOR = 4000;

/** A toast inside a window that the app-wide banner can't reach. */
export const DisplayMessageModal = ({ onlyIOS = true, ...notice }: DisplayMessageModalProps) =>
  onlyIOS ? null : <Toast {...notice} />;

function Toast({ messageCustom, clearMessageCustom }: Omit<DisplayMessageModalProps, 'onlyIOS'>) {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  const { message, type } = useSelector((state: ApplicationState) => state.showMessage);
  const [shown, setShown] = useState({ text: '', type: 'error' });
  const [isOpen, setIsOpen] = useState(false);

  const show = (notice: Partial<typeof shown>) => {
    setShown({ ...shown, ...notice });
    setIsOpen(true);
  };
  useOnValue(message, () => {
    if (!message || message === 'invalid_token') return;
    show({ text: message, type });
    dispatch(hideMessage());
  });
  useOnValue(messageCustom, () => {
    if (!messageCustom || !clearMessageCustom) return;
    show({ text: messageCustom });
    clearMessageCustom();
  });

  useTimeout(() => setIsOpen(false), isOpen && SHOWN_FOR, shown);

  const kind = shown.type === 'success' ? 'success' : 'error';
  return (
    <TopBand duration={300} exitDuration={100} isOpen={isOpen} onFling={() => setIsOpen(false)}>
      <MessageComponent
        testID={kind === 'success' ? 'toast-save-success' : 'toast-error'}
        type={kind}
      >
        <NoticeText kind={kind} text={getDico(shown.text)} />
      </MessageComponent>
    </TopBand>
  );
}
