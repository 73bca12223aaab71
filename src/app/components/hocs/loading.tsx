// No screen uses this at the moment.

import { useState, type ComponentType } from 'react';

import { LoadingOverlay } from '../waiting/LoadingOverlay';

interface OverlayProps {
  setVisibleOverlay: (isVisible: boolean) => void;
}

/** Lets a screen dim itself while it waits. */
export const loadingOverlay =
  () =>
  <Own extends object>(Component: ComponentType<Own & OverlayProps>) => {
    function WithOverlay(props: Own) {
      const [isOverlay, setVisibleOverlay] = useState(false);
      return (
        <>
          <LoadingOverlay visible={isOverlay} />
          <Component {...props} setVisibleOverlay={setVisibleOverlay} />
        </>
      );
    }
    return WithOverlay;
  };

interface LoadingProps {
  loading: boolean;
  setLoading: (isLoading: boolean) => void;
}

/** Gives a component a flag to load by. */
export const loadingSpecial =
  () =>
  <Own extends object>(Component: ComponentType<Own & LoadingProps>) => {
    function WithLoading(props: Own) {
      const [loading, setLoading] = useState(false);
      return <Component {...props} loading={loading} setLoading={setLoading} />;
    }
    return WithLoading;
  };
