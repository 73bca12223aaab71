const { createHash } = require('node:crypto');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The bundler's cache doesn't notice another brand or setting by itself.
const { exp } = getConfig(__dirname, { skipSDKVersionRequirement: true });
config.cacheVersion = createHash('sha256')
  .update(JSON.stringify({ ...exp, _internal: undefined }))
  .digest('hex');

// A module is read when it is first used: languages, icons and screens not shown cost no time.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

// The player of animations and the face detector in a browser.
config.resolver.assetExts.push('wasm', 'bin');

const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (context, name, platform) => {
  // The chat library looks for its server over Node's own modules; a phone and a browser have none.
  if (name.startsWith('node:')) return { type: 'empty' };
  return (resolveRequest ?? context.resolveRequest)(context, name, platform);
};

module.exports = config;
