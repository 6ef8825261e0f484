export interface AppInfo {
  /** The id under which the system knows the app. */
  applicationId: string;
}
