import { useEffect, useEffectEvent } from 'react';

/** A screen's parameter may ask for an editor; the callback takes the request back. */
export interface OpenRequest {
  openOnMount?: boolean;
  openCallback?: () => void;
}

export function useOpenOnRequest({ openOnMount, openCallback }: OpenRequest, open: () => void) {
  const follow = useEffectEvent(() => {
    open();
    openCallback?.();
  });
  useEffect(() => {
    if (openOnMount) follow();
  }, [openOnMount]);
}
