export type EnvironmentName = 'prod' | 'prerelease' | 'dev';

export interface Environment {
  /** Scheme and host, without a path or a slash at the end. */
  baseUrl: string;
  googleIOS: string;
  googleAndroid: string;
  googleApiKey: string;
  facebookAppId: string;
  facebookClientToken: string;
  stripePublicKey: string;
  firebaseProjectId: string;
  amplitudeApiKey?: string;
}

const googleApiKey = process.env.EXPO_PUBLIC_GOOGLE_API_KEY ?? '';

/**
 * Public identifiers of the server and the outside services. The build picks one environment with
 * EXPO_PUBLIC_ENVIRONMENT; the README lists the settings that replace single values.
 */
export const EnvironmentConfig: Record<EnvironmentName, Environment> & {
  selected: EnvironmentName;
  appVersion: string;
} = {
  selected: (process.env.EXPO_PUBLIC_ENVIRONMENT as EnvironmentName | undefined) ?? 'dev',
  appVersion: '2.20.6',
  prod: {
    baseUrl: 'https://www.fennock.example',
    googleIOS: 'prod-ios.apps.googleusercontent.com',
    googleAndroid: 'prod-web.apps.googleusercontent.com',
    googleApiKey,
    facebookAppId: '1000000000000001',
    facebookClientToken: '',
    stripePublicKey: 'pk_live_fennock',
    firebaseProjectId: 'fennock',
    amplitudeApiKey: '',
  },
  prerelease: {
    baseUrl: 'https://prerelease.fennock.example',
    googleIOS: 'prerelease-ios.apps.googleusercontent.com',
    googleAndroid: 'prerelease-web.apps.googleusercontent.com',
    googleApiKey,
    facebookAppId: '1000000000000002',
    facebookClientToken: '',
    stripePublicKey: 'pk_test_fennock',
    firebaseProjectId: 'fennock-dev',
  },
  dev: {
    baseUrl: process.env.EXPO_PUBLIC_DEV_BASE_URL ?? 'http://localhost:4000',
    googleIOS: 'dev-ios.apps.googleusercontent.com',
    googleAndroid: 'dev-web.apps.googleusercontent.com',
    googleApiKey,
    facebookAppId: '1000000000000002',
    facebookClientToken: '',
    stripePublicKey: 'pk_test_fennock',
    firebaseProjectId: 'fennock-dev',
    amplitudeApiKey: '',
  },
};

/** Base64 of the user name and password that guard the servers outside production. */
export const basicAuthCredential = process.env.EXPO_PUBLIC_BASIC_AUTH_CREDENTIAL ?? '';
