import { getNetworkState, onNetworkChange, type NetworkState } from '@/platform/network';

import { STYLES } from '../theme';

let unsubscribe: (() => void) | undefined;

/** Null while reconnecting. */
export function getOnlineStateStyle(isConnected?: boolean | null) {
  const colour = isConnected ? STYLES.SUCCESS_500 : '#FF0020';
  return {
    width: 10,
    height: 10,
    borderRadius: 5,
    marginLeft: 16,
    backgroundColor: isConnected === null ? STYLES.GOLD_500 : colour,
  };
}

// No screen uses these at the moment.

/** One listener for the whole app; it hears the present state at once. */
export function listenStatusNetwork(listener: (state: NetworkState) => void) {
  unMountListenStatusNetwork();
  const stop = onNetworkChange(listener);
  unsubscribe = stop;
  getNetworkState().then(
    (state) => unsubscribe === stop && listener(state),
    () => {},
  );
  return unMountListenStatusNetwork;
}

export function unMountListenStatusNetwork() {
  unsubscribe?.();
  unsubscribe = undefined;
}
