import type { ExpoConfig } from 'expo/config';
import { withAndroidManifest, withAndroidStyles } from 'expo/config-plugins';
import environments from './config/environments.json';
import { androidPackage, appleMerchantId } from './config/services.json';
import type { EnvironmentName } from './src/data/client/environmentConfig';

const { env } = process;
const { baseUrl, facebookAppId, facebookClientToken, googleIOS } =
  environments[(env.EXPO_PUBLIC_ENVIRONMENT as EnvironmentName | undefined) ?? 'dev'];

const site = new URL(baseUrl).hostname;
/** Where the site's addresses that the app opens begin. Its other pages stay with the browser. */
const linkedPaths = [
  'guest',
  'host_account',
  'host_messages',
  'listings',
  'notifications/edit',
  'payments',
  'playmates',
  'profile',
  'reserve',
  'reviews',
  'search',
  'sign_in',
  'to/',
  'users',
  'visit',
];

/** The schemes of other apps that this one opens. */
const socialApps = ['fb', 'instagram', 'snssdk1233'];

const config: ExpoConfig = {
  name: 'Fennock',
  slug: 'fennock',
  scheme: 'fennock',
  version: environments.appVersion,
  orientation: 'portrait',
  icon: './assets/icon.png',
  userInterfaceStyle: 'light',
  web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png' },
  ios: {
    bundleIdentifier: 'com.fennock.app',
    googleServicesFile: env.GOOGLE_SERVICES_IOS ?? './config/GoogleService-Info.plist',
    associatedDomains: [`applinks:${site}`],
    infoPlist: { LSApplicationQueriesSchemes: socialApps },
  },
  android: {
    package: androidPackage,
    googleServicesFile: env.GOOGLE_SERVICES_ANDROID ?? './config/google-services.json',
    adaptiveIcon: { foregroundImage: './assets/splash-icon.png', backgroundColor: '#3aa648' },
    permissions: ['CAMERA', 'POST_NOTIFICATIONS'],
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        data: linkedPaths.map((path) => ({ scheme: 'https', host: site, pathPrefix: `/${path}` })),
        category: ['BROWSABLE', 'DEFAULT'],
      },
    ],
    blockedPermissions: [
      // Events are added in the calendar app's own dialog.
      'android.permission.READ_CALENDAR',
      'android.permission.WRITE_CALENDAR',
      // Only React Native's own error screen draws over other apps, in a debug build, which asks for it itself.
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
  },
  plugins: [
    [
      'expo-build-properties',
      {
        ios: {
          useFrameworks: 'static',
          forceStaticLinking: ['RNFBApp', 'RNFBAnalytics', 'RNFBCrashlytics', 'RNFBMessaging', 'RNFBPerf'],
        },
        android: { minSdkVersion: 26 },
      },
    ],
    [
      'expo-splash-screen',
      { backgroundColor: '#3aa648', image: './assets/splash-icon.png', imageWidth: 280 },
    ],
    ['expo-font', { fonts: ['./assets/fonts'] }],
    'expo-secure-store',
    ['expo-calendar', { calendarPermission: 'Fennock adds your visits to your calendar.' }],
    ['expo-location', { locationWhenInUsePermission: 'Fennock finds spots near you.' }],
    [
      'expo-tracking-transparency',
      { userTrackingPermission: 'Fennock measures which ads bring new guests.' },
    ],
    [
      'expo-notifications',
      {
        icon: './assets/notification-icon.png',
        color: '#3aa648',
        enableBackgroundRemoteNotifications: true,
      },
    ],
    [
      'expo-image-picker',
      {
        photosPermission: 'Fennock adds the photos that you choose.',
        cameraPermission:
          'Fennock adds the photos that you take, and reads payment cards and identity papers.',
        microphonePermission: false,
      },
    ],
    // Android's maps end the app when there is no key at all, and stay empty with a wrong one.
    ['react-native-maps', { androidGoogleMapsApiKey: env.GOOGLE_MAPS_ANDROID_KEY ?? 'none' }],
    // Its Swift packages can't be linked statically, as the frameworks above are.
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    '@react-native-firebase/messaging',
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
    // Google opens the app again by its client's name, written backwards.
    ['@react-native-google-signin/google-signin', { iosUrlScheme: googleIOS.split('.').reverse().join('.') }],
    'expo-apple-authentication',
    'react-native-appsflyer',
    ['@stripe/stripe-react-native', { merchantIdentifier: appleMerchantId, enableGooglePay: true }],
    '@braze/expo-plugin',
  ],
};

const withManifest = withAndroidManifest(config, (project) => {
  const { application, queries } = project.modResults.manifest;
  if (application?.[0]) {
    Object.assign(application[0].$, {
      // The app speaks English. A phone in Arabic would mirror it, and rows of photos would begin at their other end.
      'android:supportsRtl': 'false',
      // Libraries say otherwise, and AppsFlyer's brings backup rules that don't leave the encrypted store out.
      'tools:replace': 'android:fullBackupContent,android:dataExtractionRules,android:supportsRtl',
    });
  }
  // Without this, Android says that nothing opens the links of these apps.
  for (const scheme of socialApps) {
    queries[0]?.intent?.push({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    });
  }
  return project;
});

// The sheet of the identity check needs a theme of this family.
export default withAndroidStyles(withManifest, (project) => {
  const theme = project.modResults.resources.style?.find(({ $ }) => $.name === 'AppTheme');
  if (theme) theme.$.parent = 'Theme.MaterialComponents.DayNight.NoActionBar';
  return project;
});
