const expo = require('eslint-config-expo/flat');
const { defineConfig } = require('eslint/config');

const restrict = (files, patterns, paths = []) => ({
  files,
  rules: { 'no-restricted-imports': ['error', { patterns, paths }] },
});

const byPlatform = {
  name: 'react-native',
  importNames: ['Platform', 'Dimensions', 'useWindowDimensions', 'Alert', 'AppState', 'Linking'],
  message: 'Only src/platform asks which device or window it runs on.',
};
const recyclingList = {
  name: '@shopify/flash-list',
  importNames: ['FlashList'],
  message: 'The one of src/platform/list keeps its rows in reading order.',
};
const app = {
  group: ['@/app', '@/app/*', '**/app/*'],
  message: 'Imports point one way: app, then valtry, then platform.',
};
const library = {
  group: ['@dmrdev/*', '@/valtry', '@/valtry/*', '**/valtry/*'],
  message: 'Imports point one way: app, then valtry, then platform.',
};
const server = {
  group: ['**/local-server/*'],
  message: 'The app knows the server by its address.',
};

module.exports = defineConfig([
  { ignores: ['dist*', 'android', 'ios', '**/*.json'] },
  expo,
  {
    files: ['**/*.{ts,tsx}'],
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
      'no-console': ['error', { allow: ['warn', 'error'] }],
      // TypeScript reports these better, and knows both platforms' files.
      'import/no-unresolved': 'off',
      'import/namespace': 'off',
      'import/no-named-as-default-member': 'off',
    },
  },
  restrict(['src/platform/**'], [app, library, server]),
  restrict(['src/valtry/**'], [app, server], [byPlatform]),
  restrict(['src/app/**'], [server], [byPlatform, recyclingList]),
  {
    files: ['**/*.test.{ts,tsx}', '**/testing/**', 'e2e/**', 'scripts/**', 'local-server/**'],
    rules: {
      'no-restricted-imports': 'off',
      'no-console': 'off',
      '@typescript-eslint/no-require-imports': 'off',
    },
  },
  // Playwright's fixtures call a function named `use`.
  { files: ['e2e/**'], rules: { 'react-hooks/rules-of-hooks': 'off' } },
]);
