export interface Links {
  /** Whether an app of this device opens the address. Its scheme must be declared in app.config.ts. */
  canOpen: (address: string) => Promise<boolean>;
  /** Opens an address in the app or the browser that the system has for it. */
  open: (address: string) => Promise<void>;
  /** The address that started the app. */
  initial: () => Promise<string | undefined>;
  /** Addresses that arrive while the app runs. Gives back the function that ends it. */
  subscribe: (listener: (address: string) => void) => () => void;
  /** Opens this app's page of the system settings. */
  openAppSettings: () => Promise<void>;
}
