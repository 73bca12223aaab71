module.exports = (api) => {
  const isTest = api.env('test');
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  const isDeveloping = api.caller((caller) => caller?.isDev !== false);
  return {
    presets: [['babel-preset-expo', { web: { worklets: false } }]],
    plugins: [
      ...(isDeveloping ? [] : ['./scripts/direct-imports']),
      // Jest's sandbox knows no `import()`.
      ...(isTest ? ['@babel/plugin-transform-dynamic-import'] : []),
      // Phones run animations from their source text, a second copy that a browser has no use for.
      ...(isWeb
        ? [
            [
              'react-native-worklets/plugin',
              { omitNativeOnlyData: true, substituteWebPlatformChecks: true },
            ],
          ]
        : []),
    ],
  };
};
