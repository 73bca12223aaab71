import * as Network from 'expo-network';

export interface NetworkState {
  isConnected: boolean;
}

// A system that can't tell is taken as connected: requests find out by themselves.
const toState = ({ isConnected }: Network.NetworkState): NetworkState => ({
  isConnected: isConnected ?? true,
});

export const getNetworkState = async () => toState(await Network.getNetworkStateAsync());

/** Returns the function that ends the subscription. */
export function onNetworkChange(listener: (state: NetworkState) => void) {
  const subscription = Network.addNetworkStateListener((state) => listener(toState(state)));
  return () => subscription.remove();
}
