import type { Permission, Permissions, PermissionStatus } from './types';

export type { Permission, PermissionStatus } from './types';

const STATUSES: Record<PermissionState | NotificationPermission, PermissionStatus> = {
  granted: 'granted',
  prompt: 'denied',
  default: 'denied',
  denied: 'blocked',
};

async function query(name: 'geolocation' | 'camera' | 'microphone') {
  try {
    const { state } = await navigator.permissions.query({ name: name as PermissionName });
    return STATUSES[state];
  } catch {
    // Some browsers don't tell before they are asked for the thing itself.
    return 'denied';
  }
}

const checks: Record<Permission, () => Promise<PermissionStatus>> = {
  location: () => query('geolocation'),
  camera: () => query('camera'),
  microphone: () => query('microphone'),
  notifications: async () =>
    'Notification' in window ? STATUSES[Notification.permission] : 'unavailable',
};

async function tryMedia(constraints: MediaStreamConstraints) {
  const stream = await navigator.mediaDevices.getUserMedia(constraints);
  stream.getTracks().forEach((track) => track.stop());
}

/** A browser asks when the thing itself is used: use it once and let go. */
const trials: Record<Permission, () => Promise<unknown>> = {
  location: () =>
    new Promise((resolve, reject) => navigator.geolocation.getCurrentPosition(resolve, reject)),
  camera: () => tryMedia({ video: true }),
  microphone: () => tryMedia({ audio: true }),
  notifications: async () => {
    if ((await Notification.requestPermission()) !== 'granted') throw new Error('refused');
  },
};

export const permissions: Permissions = {
  check: (permission) => checks[permission](),
  async request(permission) {
    const known = await checks[permission]();
    if (known !== 'denied') return known;
    try {
      await trials[permission]();
      return 'granted';
    } catch (error) {
      const isMissing = error instanceof DOMException && error.name === 'NotFoundError';
      return isMissing ? 'unavailable' : checks[permission]();
    }
  },
  canStayOpen: true,
};
