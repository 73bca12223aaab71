import './src/platform/jest-setup';

// Reanimated's native half is missing in tests.
jest.mock('react-native-worklets', () =>
  jest.requireActual('react-native-worklets/lib/module/mock'),
);
