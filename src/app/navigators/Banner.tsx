import { useEffect } from 'react';
import { useDispatch } from 'react-redux';

import { hideMessage, hideNonPremiumRestrict, hideXmppNotification } from '@dmrdev/valtry';
import { ErrorBoundary } from '@/app/components/failure/ErrorBoundary';
import { XmppMessages } from '@/app/screens/banner/XmppMessages';

const PAUSE = 1000;

/** A notice that can't be drawn is dropped, and the banner comes back for the next one. */
function DropNotice({ onDropped }: { onDropped: () => void }) {
  const dispatch = useDispatch();
  useEffect(() => {
    for (const hide of [hideMessage, hideXmppNotification, hideNonPremiumRestrict])
      dispatch(hide());
    const timer = setTimeout(onDropped, PAUSE);
    return () => clearTimeout(timer);
  }, [dispatch, onDropped]);
  return null;
}

export const Banner = () => (
  <ErrorBoundary place="Banner" fallback={(retry) => <DropNotice onDropped={retry} />}>
    <XmppMessages />
  </ErrorBoundary>
);
