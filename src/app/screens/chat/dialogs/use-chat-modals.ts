import { useState } from 'react';

import { windowsGone } from '@/app/navigation/open-windows';
import { hideKeyboard } from '@/platform/keyboard';

import type { Dialog } from '../chat-context';

/** Which dialog lies over the chat. The last one is kept, so that it can fade out. */
export function useChatModals() {
  const [dialog, setDialog] = useState<Dialog>();
  const [isOpen, setIsOpen] = useState(false);

  return {
    dialog,
    isOpen,
    openDialog(next: Dialog) {
      hideKeyboard();
      setDialog(next);
      setIsOpen(true);
    },
    closeDialog: () => setIsOpen(false),
  };
}

export type ChatModals = Omit<ReturnType<typeof useChatModals>, 'openDialog'>;

export interface DialogProps {
  visible: boolean;
  onDismiss: () => void;
}

/**
 * For the buttons of a dialog: each closes it and acts, at once or when it has gone. A second press
 * on a dialog that is fading does nothing.
 */
export function getAnswers({ visible, onDismiss }: DialogProps) {
  const closeAnd = (act: () => void) => () => {
    if (!visible) return;
    onDismiss();
    act();
  };
  return {
    closeAnd,
    closeThen: (act: () => void) => closeAnd(() => void windowsGone().then(act)),
  };
}
