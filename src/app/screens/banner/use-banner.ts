import { useState } from 'react';
import { useDispatch } from 'react-redux';

import { hideMessage, hideXmppNotification } from '@dmrdev/valtry';
import { useTimeout } from '@/app/hooks/use-timeout';

import type { Announcement, Notice } from './notice';

const SHOWN_FOR = 4000;

/** The one notice on show; a newer one takes its place and its own time. */
export function useBanner() {
  const dispatch = useDispatch();
  const [notice, setNotice] = useState<Notice>();
  /** What a tap leads to; a toast has nothing of its own and leaves it. */
  const [target, setTarget] = useState<Announcement>();
  const [isOpen, setIsOpen] = useState(false);

  function hide() {
    setIsOpen(false);
    dispatch(hideMessage());
    dispatch(hideXmppNotification());
  }
  useTimeout(hide, isOpen && SHOWN_FOR, notice);

  return {
    notice,
    target,
    isOpen,
    hide,
    show(next: Notice, event?: Announcement) {
      setNotice(next);
      if (event) setTarget(event);
      setIsOpen(true);
    },
    /** Once it has left the screen. */
    forget() {
      setNotice(undefined);
      setTarget(undefined);
    },
  };
}

export type Banner = ReturnType<typeof useBanner>;
