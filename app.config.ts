import type { ExpoConfig } from 'expo/config';

export default {
  name: 'Fennock',
  slug: 'fennock',
  scheme: 'fennock',
  version: '2.20.6',
  orientation: 'portrait',
  web: { bundler: 'metro', output: 'single' },
  ios: {
    bundleIdentifier: 'com.fennock.app',
  },
  android: {
    package: 'com.fennock.app',
  },
} satisfies ExpoConfig;
