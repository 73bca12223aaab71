/* Stand-ins for what only a phone has; Jest runs this before each test file. */

jest.mock('./settings', () => {
  const { readSettings } = jest.requireActual('../../build-settings');
  return { settings: readSettings({ BRAND: process.env.BRAND }) };
});

jest.mock('expo-application', () => {
  const brand = process.env.BRAND || 'selvane';
  return {
    applicationId: `com.dunmere.${brand}`,
    applicationName: brand === 'selvane' ? 'Selvane' : 'Vindara',
    nativeApplicationVersion: '1.0.0',
    nativeBuildVersion: '1',
    getAndroidId: () => 'test-device',
    getIosIdForVendorAsync: async () => 'test-device',
    getInstallReferrerAsync: async () => '',
  };
});

jest.mock('expo-localization', () => ({
  getLocales: () => [{ languageCode: 'en', languageRegionCode: 'GB', regionCode: 'GB' }],
  getCalendars: () => [{ timeZone: 'Europe/Paris' }],
}));

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

jest.mock('expo-secure-store', () => {
  const secrets = new Map<string, string>();
  return {
    getItemAsync: async (name: string) => secrets.get(name) ?? null,
    setItemAsync: async (name: string, value: string) => void secrets.set(name, value),
    deleteItemAsync: async (name: string) => void secrets.delete(name),
  };
});

jest.mock('react-native-mmkv', () => ({
  createMMKV() {
    const values = new Map<string, string>();
    return {
      getString: (name: string) => values.get(name),
      set: (name: string, value: string) => void values.set(name, value),
      remove: (name: string) => values.delete(name),
      getAllKeys: () => [...values.keys()],
    };
  },
}));

jest.mock('expo-network', () => ({
  getNetworkStateAsync: async () => ({ isConnected: true }),
  addNetworkStateListener: () => ({ remove() {} }),
}));

jest.mock('expo-notifications', () => {
  const subscribe = () => ({ remove() {} });
  return {
    addNotificationResponseReceivedListener: subscribe,
    getLastNotificationResponse: () => null,
    clearLastNotificationResponse() {},
    getPermissionsAsync: async () => ({ granted: false, canAskAgain: true }),
    requestPermissionsAsync: async () => ({ granted: false, canAskAgain: false }),
    setNotificationHandler() {},
    scheduleNotificationAsync: async () => 'id',
    dismissAllNotificationsAsync: async () => {},
    getBadgeCountAsync: async () => 0,
    setBadgeCountAsync: async () => true,
  };
});
jest.mock('react-native-otp-verify', () => ({ startOtpListener: async () => ({ remove() {} }) }));
jest.mock('react-native-webview', () => ({ WebView: jest.requireActual('react-native').View }));
jest.mock('expo-audio', () => ({ RecordingPresets: { HIGH_QUALITY: {} } }));

jest.mock('expo-video', () => ({
  useVideoPlayer: () => ({ play() {}, pause() {} }),
  VideoView: () => null,
}));

jest.mock('react-native-keyboard-controller', () =>
  jest.requireActual('react-native-keyboard-controller/jest'),
);

jest.mock('react-native-vision-camera', () => ({
  Camera: () => null,
  useCameraDevice: () => ({ id: 'front' }),
  usePhotoOutput: () => ({ capturePhotoToFile: async () => ({ filePath: '/selfie.jpg' }) }),
}));
jest.mock('react-native-vision-camera-face-detector', () => ({
  createImageFaceDetector: () => ({ detectFaces: () => [] }),
  createFaceDetectorOutput: jest.fn(() => ({})),
}));

jest.mock('react-native-webrtc', () => {
  /** A phone forgets a connection that has closed, and what is asked of it then can end the app. */
  class RTCPeerConnection extends EventTarget {
    signalingState = 'stable';
    iceConnectionState = 'connected';
    close() {
      setImmediate(() => (this.signalingState = 'closed'));
    }
    addTransceiver = () => ({ mid: '0' });
    createOffer = () => this.answer({ type: 'offer' });
    createAnswer = () => this.answer({ type: 'answer' });
    setLocalDescription = () => this.answer();
    setRemoteDescription = () => this.answer();
    private async answer(description?: object) {
      if (this.signalingState !== 'closed') return description;
      setImmediate(() => {
        throw new Error('The app has ended: it spoke to a connection that is gone');
      });
    }
  }
  return {
    RTCPeerConnection,
    mediaDevices: { getUserMedia: jest.fn(() => Promise.reject(new Error('No microphone'))) },
  };
});
jest.mock('react-native-incall-manager', () => ({
  start: jest.fn(),
  stop: jest.fn(),
  startRingtone: jest.fn(),
  stopRingtone: jest.fn(),
  stopRingback: jest.fn(),
  setForceSpeakerphoneOn: jest.fn((isOn?: boolean) => {
    if (isOn === false) throw new Error('That is the earpiece, even for who wears earphones');
  }),
  setSpeakerphoneOn: jest.fn(),
}));

jest.mock('@stripe/stripe-react-native', () =>
  jest.requireActual('./card-payment/stripe-in-tests'),
);
