import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';

import { selectIsMan, selectIsPremium, type ApplicationState } from '@dmrdev/valtry';
import { storage } from '@/platform/storage';

export interface Viewer {
  isMan: boolean;
  isPremium: boolean;
}

/** The signed-in member's side and pass; until the session tells, as the device remembers them. */
export function useViewer(): Viewer | undefined {
  const entity = useSelector((state: ApplicationState) => state.sharedInfo.entity);
  const premium = useSelector((state: ApplicationState) => state.sharedInfo.premium);
  const [stored, setStored] = useState<Viewer>();
  const isKnown = entity != null && premium != null;

  useEffect(() => {
    if (isKnown) return;
    void Promise.all([storage.getItem('entity'), storage.getItem('premium')]).then(([side, pass]) =>
      setStored({ isMan: side !== '2', isPremium: pass === 'true' }),
    );
  }, [isKnown]);

  return isKnown ? { isMan: entity !== 2, isPremium: Boolean(premium) } : stored;
}

/** The same at this moment, for what doesn't draw. */
export const readViewer = (state: ApplicationState): Viewer => ({
  isMan: selectIsMan(state),
  isPremium: selectIsPremium(state),
});

/** Only men pay for seeing who is interested. */
export const needsPass = ({ isMan, isPremium }: Viewer) => isMan && !isPremium;
