const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// Public settings are written into the transformed code, so each set of them has a cache of its own.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_')),
);
// A module runs when it is first used, not when the file that imports it does.
config.transformer.getTransformOptions = async () => ({
  transform: { inlineRequires: true },
});
// Only development compares the versions of these two packages, and bundles would hold a library for that.
const VERSION_CHECK = 'react-native-reanimated/scripts/validate-worklets-version';
// A browser draws these itself, with far less work than the packages make of it.
const DRAWN_BY_BROWSERS = ['expo-image', 'expo-linear-gradient', 'react-native-svg'];
config.resolver.resolveRequest = (context, name, platform) => {
  if (name === VERSION_CHECK && !context.dev) return { type: 'empty' };
  const isDrawn = platform === 'web' && DRAWN_BY_BROWSERS.includes(name);
  return context.resolveRequest(context, isDrawn ? `@/platform/in-browsers/${name}` : name, platform);
};

module.exports = config;
