import { EnvironmentConfig } from './environmentConfig';
import { FastStore } from './fastStore';

export { basicAuthCredential } from './environmentConfig';

const selected = EnvironmentConfig[EnvironmentConfig.selected];

export const type = EnvironmentConfig.selected;
export const appVersion = EnvironmentConfig.appVersion;
export const isProd = type === 'prod';
export const isPrerelease = type === 'prerelease';
export const isDev = type === 'dev';

/** Resolved once: a server address stored by the developer screen counts from the next start on. */
export const baseUrl = FastStore.getString('url') || selected.baseUrl;

/** Who answers place searches; in development it is the local server. */
export const placesUrl =
  process.env.EXPO_PUBLIC_PLACES_URL ?? (isDev ? baseUrl : 'https://maps.googleapis.com');

/** Who tells where an internet address is; in development it is the local server. */
export const ipPositionUrl =
  process.env.EXPO_PUBLIC_IP_POSITION_URL ?? (isDev ? baseUrl : 'https://ipapi.co');

export const {
  googleIOS,
  googleAndroid,
  googleApiKey,
  facebookAppId,
  amplitudeApiKey,
  stripePublicKey,
  firebaseProjectId,
} = selected;
