import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { hideMessage, hideXmppNotification, type ApplicationState } from '@dmrdev/valtry';
import { useOnChange } from '@/app/hooks/use-on-change';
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

  /** Once it has left the screen. */
  function forget() {
    setNotice(undefined);
    setTarget(undefined);
  }
  // What was announced to a member is for nobody else; a toast may tell why the session is over.
  const member = useSelector(({ auth }: ApplicationState) => String(auth.uuid || ''));
  useOnChange(member, (before) => {
    if (!before || notice?.kind !== 'info') return;
    setIsOpen(false);
    forget();
  });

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
    forget,
  };
}

export type Banner = ReturnType<typeof useBanner>;
