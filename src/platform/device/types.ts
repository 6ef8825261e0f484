/** What the app runs on, in the words that the marketplace's support reads. */
export interface Device {
  /** The system and its version: "ios 26.1". */
  os: string;
  /** "mobile " and the maker's name. */
  type: string;
}
