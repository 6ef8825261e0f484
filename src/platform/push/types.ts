/** The fields by which the server says what a message is about. */
export type PushData = Record<string, string>;

/** A message of the push service. One without a title and a text only carries data. */
export interface PushMessage {
  id: string;
  title?: string;
  body?: string;
  /** The number for the app's icon; only iPhones get one. */
  badge?: number;
  data: PushData;
}

type Listener = (message: PushMessage) => void;

export interface Push {
  /** Makes this phone known to the push service; fails when it refuses. */
  register: () => Promise<void>;
  /** The address of this phone at the push service; a browser has none. */
  token: () => Promise<string | undefined>;
  /** Gives the address up: what is still sent to it arrives nowhere. */
  dropToken: () => Promise<void>;
  /** A message arrived while the app is on screen. The system doesn't show it. */
  onMessage: (listener: Listener) => void;
  onBackgroundMessage: (listener: Listener) => void;
  /** The person tapped a message that the system had shown. */
  onOpened: (listener: Listener) => void;
  /** The message whose tap started the app. It may be reported as opened too. */
  initialMessage: () => Promise<PushMessage | undefined>;
}
