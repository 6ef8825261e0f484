const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// Public settings are written into the transformed code, so each set of them has a cache of its own.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_')),
);
// A module runs when it is first used, not when the file that imports it does.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
