import { AudioModule } from 'expo-audio';
import * as ImagePicker from 'expo-image-picker';
import * as Location from 'expo-location';
import * as Notifications from 'expo-notifications';

import { deviceOS } from '../device';
import type { Permission, Permissions, PermissionStatus } from './types';

export type { Permission, PermissionStatus } from './types';

interface Answer {
  granted: boolean;
  canAskAgain: boolean;
}

type Question = () => Promise<Answer>;

const questions: Record<Permission, { check: Question; request: Question }> = {
  location: {
    check: Location.getForegroundPermissionsAsync,
    request: Location.requestForegroundPermissionsAsync,
  },
  camera: {
    check: ImagePicker.getCameraPermissionsAsync,
    request: ImagePicker.requestCameraPermissionsAsync,
  },
  microphone: {
    check: () => AudioModule.getRecordingPermissionsAsync(),
    request: () => AudioModule.requestRecordingPermissionsAsync(),
  },
  notifications: {
    check: Notifications.getPermissionsAsync,
    request: () => Notifications.requestPermissionsAsync(),
  },
};

async function ask(question: Question): Promise<PermissionStatus> {
  try {
    const { granted, canAskAgain } = await question();
    if (granted) return 'granted';
    return canAskAgain ? 'denied' : 'blocked';
  } catch {
    // The device lacks the thing.
    return 'unavailable';
  }
}

/**
 * Android calls a question that was only put aside refused for good, and yet would show it again. Once a
 * start that is tried out, but not with what each start asks for by itself.
 */
const mayBeOpen = new Set<Permission>(deviceOS === 'android' ? ['camera', 'microphone'] : []);

export const permissions: Permissions = {
  async check(permission) {
    const status = await ask(questions[permission].check);
    return status === 'blocked' && mayBeOpen.has(permission) ? 'denied' : status;
  },
  async request(permission) {
    const status = await ask(questions[permission].request);
    mayBeOpen.delete(permission);
    return status;
  },
  canStayOpen: false,
};
