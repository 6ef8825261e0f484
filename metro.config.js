const { readFileSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// Transformed code holds the public settings, and where in the packages the names are that it imports.
config.cacheVersion = JSON.stringify([
  Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_')),
  readFileSync(`${__dirname}/config/directImports.js`, 'utf8'),
  readFileSync(`${__dirname}/package-lock.json`, 'utf8'),
]);
// A module runs when it is first used, not when the file that imports it does.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});
// Only development compares the versions of these two packages, and bundles would hold a library for that.
const VERSION_CHECK = 'react-native-reanimated/scripts/validate-worklets-version';
config.resolver.resolveRequest = (context, name, platform) =>
  name === VERSION_CHECK && !context.dev
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

module.exports = config;
