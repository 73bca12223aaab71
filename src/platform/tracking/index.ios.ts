import {
  getTrackingPermissionsAsync,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';

import type { Tracking } from './types';

export const tracking: Tracking = {
  ask: async () => (await requestTrackingPermissionsAsync()).granted,
  isAllowed: async () => (await getTrackingPermissionsAsync()).granted,
};
