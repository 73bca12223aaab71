import {
  activate,
  fetchAndActivate,
  getAll,
  getRemoteConfig,
  onConfigUpdate,
} from '@react-native-firebase/remote-config';

import type { remoteConfig as standIn } from '.';

export const remoteConfig: typeof standIn = {
  getAll: async () =>
    Object.fromEntries(
      Object.entries(getAll(getRemoteConfig())).map(([name, value]) => [name, value.asString()]),
    ),
  setMinimumInterval(minimumFetchIntervalMillis) {
    const config = getRemoteConfig();
    config.settings = { ...config.settings, minimumFetchIntervalMillis };
  },
  async fetchAndActivate() {
    await fetchAndActivate(getRemoteConfig());
  },
  async activate() {
    await activate(getRemoteConfig());
  },
  onUpdate(listener) {
    const stop = onConfigUpdate(getRemoteConfig(), {
      next: () => listener(),
      error() {},
      complete() {},
    });
    return () => void stop();
  },
};
