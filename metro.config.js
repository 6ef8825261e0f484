const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// Public settings are written into the transformed code, so each set of them has a cache of its own.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_')),
);

module.exports = config;
