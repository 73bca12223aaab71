import { AudioModule } from 'expo-audio';
import * as ImagePicker from 'expo-image-picker';
import * as Location from 'expo-location';
import * as Notifications from 'expo-notifications';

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

export const permissions: Permissions = {
  check: (permission) => ask(questions[permission].check),
  request: (permission) => ask(questions[permission].request),
  canStayOpen: false,
};
