const config = require('../../metro.config');

// Animations run in plain JavaScript, as in a browser: their native half is C++.
const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (context, name, platform) => {
  const isWorklets = [name, context.originModulePath].some((one) => one.includes('react-native-worklets'));
  return resolveRequest(isWorklets ? { ...context, preferNativePlatform: false } : context, name, platform);
};

module.exports = config;
