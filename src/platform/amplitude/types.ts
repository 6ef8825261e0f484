/**
 * Shared by the phone's Amplitude client and the browser's silent one; userId may be undefined at
 * the start.
 */
export interface Amplitude {
  start: (options: {
    apiKey: string;
    userId: string | undefined;
    instanceName: string;
    appVersion: string;
  }) => Promise<void>;
  setUserId: (id: string) => void;
  track: (name: string) => Promise<void>;
}
