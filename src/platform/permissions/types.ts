/** Asks the person, where the system still has to; an earlier answer counts. */
export interface Permissions {
  /** Whether the camera may be used. */
  camera: () => Promise<boolean>;
  /** Whether the position may be read while the app is in use. */
  location: () => Promise<boolean>;
  /** Posting notifications, where the system asks for that apart from push messages. */
  notifications: () => Promise<void>;
  /** Whether what the person does may be told to advertisers; systems that don't ask leave it open. */
  tracking: () => Promise<boolean>;
}
