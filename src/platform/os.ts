import { Platform } from 'react-native';

/** What the app runs on. Larger differences than a word are files of their own (`index.web.ts`). */
export const os = Platform.OS as 'ios' | 'android' | 'web';

export const osVersion = String(Platform.Version);
