// By itself Node first clears away what a worker holds, for so long that Jest takes it for a leak.
process.once('beforeExit', () => process.exit());

module.exports = require('@react-native/jest-preset/jest/react-native-env');
