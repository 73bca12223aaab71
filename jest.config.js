const { transformIgnorePatterns } = require('jest-expo/android/jest-preset');

module.exports = {
  preset: 'jest-expo/android',
  setupFiles: ['./jest.setup.ts'],
  moduleNameMapper: {
    // Node's own build: requests of tests really travel.
    '^axios$': require.resolve('axios'),
    '^@dmrdev/valtry$': '<rootDir>/src/valtry/index.ts',
    '^@dmrdev/valtry/(.*)$': '<rootDir>/src/valtry/$1',
    '^@/(.*)$': '<rootDir>/src/$1',
  },
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/e2e/', '<rootDir>/android/'],
  // These come as modules that Jest has to translate.
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', '(?!(@xmpp|react-redux|'),
  ),
  modulePathIgnorePatterns: ['<rootDir>/dist'],
};
