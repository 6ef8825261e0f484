export interface Amplitude {
  track: (name: string) => Promise<void>;
}
