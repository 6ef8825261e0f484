import type { ImageRequireSource } from 'react-native';

/** A check of a host's papers that the marketplace has begun with the payment service. */
export interface IdentityCheck {
  sessionId: string;
  /** Opens the sheet once. */
  ephemeralKeySecret: string;
  brandLogo: ImageRequireSource;
  /** Takes the papers in a browser, which lacks the service's own sheet. */
  standInUrl: string;
}

/** Opens the payment service's identity sheet, and tells how it ended. */
export type PresentIdentitySheet = (
  check: IdentityCheck,
) => Promise<'FlowCompleted' | 'FlowCanceled' | 'FlowFailed'>;
