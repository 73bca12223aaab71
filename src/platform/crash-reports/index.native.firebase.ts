import {
  getCrashlytics,
  setCrashlyticsCollectionEnabled,
  setUserId,
} from '@react-native-firebase/crashlytics';

import type { crashReports as standIn } from '.';

export const crashReports: typeof standIn = {
  async allow(isAllowed) {
    await setCrashlyticsCollectionEnabled(getCrashlytics(), isAllowed);
  },
  async setUserId(userId) {
    await setUserId(getCrashlytics(), userId);
  },
};
