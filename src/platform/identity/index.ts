/*
 * Shows Stripe's identity sheet and returns its status unchanged. The bundled logo is a mere asset
 * number until `resolveAssetSource` turns it into an image source.
 */
import { presentIdentityVerificationSheet } from '@stripe/stripe-identity-react-native';
import { Image } from 'react-native';
import type { PresentIdentitySheet } from './types';

export const presentIdentitySheet: PresentIdentitySheet = async ({
  sessionId,
  ephemeralKeySecret,
  brandLogo,
}) => {
  const { status } = await presentIdentityVerificationSheet({
    sessionId,
    ephemeralKeySecret,
    brandLogo: Image.resolveAssetSource(brandLogo),
  });
  return status;
};
