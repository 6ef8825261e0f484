// The native projects are configured from the same file.
import {
  appVersion,
  dev,
  imageServiceDomain,
  prerelease,
  prod,
  socialPages,
} from '../../../config/environments.json';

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

export const EnvironmentConfig: Record<EnvironmentName, Environment> & {
  selected: EnvironmentName;
  appVersion: string;
} = {
  selected: (process.env.EXPO_PUBLIC_ENVIRONMENT as EnvironmentName | undefined) ?? 'dev',
  appVersion,
  prod: { ...prod, googleApiKey },
  prerelease: { ...prerelease, googleApiKey },
  dev: { ...dev, googleApiKey, baseUrl: process.env.EXPO_PUBLIC_DEV_BASE_URL ?? dev.baseUrl },
};

/** Base64 of the user name and password that guard the servers outside production. */
export const basicAuthCredential = process.env.EXPO_PUBLIC_BASIC_AUTH_CREDENTIAL ?? '';

/** Under this domain an image service of ours serves pictures in any size. */
export { imageServiceDomain };

/** Where Fennock is found on social media. */
export { socialPages };
