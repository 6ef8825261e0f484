import type { ExpoConfig } from 'expo/config';
import { withAndroidManifest } from 'expo/config-plugins';
import environments from './config/environments.json';
import type { EnvironmentName } from './src/data/client/environmentConfig';

const { env } = process;
const { facebookAppId, facebookClientToken } =
  environments[(env.EXPO_PUBLIC_ENVIRONMENT as EnvironmentName | undefined) ?? 'dev'];

const config: ExpoConfig = {
  name: 'Fennock',
  slug: 'fennock',
  scheme: 'fennock',
  version: environments.appVersion,
  orientation: 'portrait',
  icon: './assets/icon.png',
  web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png' },
  ios: {
    bundleIdentifier: 'com.fennock.app',
    googleServicesFile: env.GOOGLE_SERVICES_IOS ?? './config/GoogleService-Info.plist',
  },
  android: {
    package: 'com.fennock.app',
    googleServicesFile: env.GOOGLE_SERVICES_ANDROID ?? './config/google-services.json',
    adaptiveIcon: { foregroundImage: './assets/splash-icon.png', backgroundColor: '#3aa648' },
    permissions: ['CAMERA', 'POST_NOTIFICATIONS'],
    // Events are added in the calendar app's own dialog.
    blockedPermissions: ['android.permission.READ_CALENDAR', 'android.permission.WRITE_CALENDAR'],
  },
  plugins: [
    [
      'expo-build-properties',
      {
        ios: {
          useFrameworks: 'static',
          forceStaticLinking: ['RNFBApp', 'RNFBAnalytics', 'RNFBCrashlytics', 'RNFBPerf'],
        },
        android: { minSdkVersion: 26 },
      },
    ],
    [
      'expo-splash-screen',
      { backgroundColor: '#3aa648', image: './assets/splash-icon.png', imageWidth: 280 },
    ],
    'expo-secure-store',
    ['expo-calendar', { calendarPermission: 'Fennock adds your visits to your calendar.' }],
    ['expo-location', { locationWhenInUsePermission: 'Fennock finds spots near you.' }],
    [
      'expo-tracking-transparency',
      { userTrackingPermission: 'Fennock measures which ads bring new guests.' },
    ],
    '@react-native-firebase/app',
    '@react-native-firebase/perf',
    '@react-native-firebase/crashlytics',
    [
      'react-native-fbsdk-next',
      {
        appID: facebookAppId,
        clientToken: facebookClientToken,
        displayName: 'Fennock',
        scheme: `fb${facebookAppId}`,
        iosUserTrackingPermission: false,
      },
    ],
    'react-native-appsflyer',
    '@braze/expo-plugin',
  ],
};

/** AppsFlyer's library brings backup rules too. Those that leave the encrypted store out must win. */
export default withAndroidManifest(config, (project) => {
  const [application] = project.modResults.manifest.application ?? [];
  if (application) application.$['tools:replace'] = 'android:fullBackupContent,android:dataExtractionRules';
  return project;
});
