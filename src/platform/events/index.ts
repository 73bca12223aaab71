import { DeviceEventEmitter } from 'react-native';

/** Named broadcasts inside the app, the same emitter that native modules use. */
export const deviceEvents = DeviceEventEmitter;
