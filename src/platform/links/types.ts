export interface Links {
  /** Opens an address in the app or the browser that the system has for it. */
  open: (address: string) => Promise<void>;
  /** Opens this app's page of the system settings. */
  openAppSettings: () => Promise<void>;
}
