require('tsx/cjs');

const { createHash } = require('node:crypto');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const { readProjectSettings } = require('./build-settings');
const { requireServer } = require('./phone-project/servers');
const { chooseVendors } = require('./phone-project/vendors');
const { describeExports } = require('./scripts/direct-imports');

const settings = readProjectSettings(process.env);
const config = getDefaultConfig(__dirname);

// The bundler's cache doesn't notice by itself another brand or setting, or an export that moved.
const isRelease = process.env.NODE_ENV === 'production';
const places = isRelease ? describeExports() : '';
const { exp } = getConfig(__dirname, { skipSDKVersionRequirement: true });
config.cacheVersion = createHash('sha256')
  .update(JSON.stringify({ ...exp, _internal: undefined }) + places)
  .digest('hex');

// A module is read when it is first used: languages, icons and screens not shown cost no time.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

// A browser compiles a function in brackets at once, while it reads the script in the background.
// Without them it parses each module a second time, in front of the waiting member.
config.transformer.minifierConfig.output.wrap_func_args = true;

// Pages and scripts are UTF-8: spelt as `\u03b1`, Greek and Bulgarian texts are three times as large.
config.transformer.minifierConfig.output.ascii_only = false;

// The player of animations and the face detector in a browser.
config.resolver.assetExts.push('wasm', 'bin');

// On a phone `index.native.firebase.ts` wins over `index.ts`, if the build has that service's key.
config.resolver.sourceExts.unshift(...chooseVendors(settings).chosen.map((name) => `${name}.ts`));

// What every screen stands on: a browser runs it while it still compiles the app's own modules, since
// scripts/split-scripts.mjs delivers it first. Only files that no phone has, and that read no setting.
const AHEAD = [
  'react-dom/client.js',
  'react-native-web/dist/exports/AppRegistry/index.js',
  'react-native-web/dist/exports/Animated/index.js',
  'react-native-web/dist/exports/TouchableOpacity/index.js',
  '@react-navigation/native-stack/lib/module/views/NativeStackView.js',
];
const { getModulesRunBeforeMainModule } = config.serializer;
config.serializer.getModulesRunBeforeMainModule = (entry) => [
  ...getModulesRunBeforeMainModule(entry),
  ...(isRelease ? AHEAD.map((file) => require.resolve(`./node_modules/${file}`)) : []),
];

const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (context, name, platform) => {
  if (platform === 'android' || platform === 'ios') requireServer(settings);
  // The chat library looks for its server over Node's own modules; a phone and a browser have none.
  if (name.startsWith('node:')) return { type: 'empty' };
  // Every start of a browser would read the lists of an animation library that draws none.
  if (platform === 'web' && /\/Animated(Flat|Section)List$/.test(name)) return { type: 'empty' };
  return (resolveRequest ?? context.resolveRequest)(context, name, platform);
};

module.exports = config;
