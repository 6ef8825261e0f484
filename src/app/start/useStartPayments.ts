import { useEffect } from 'react';
import { send } from '@/data/analytics/send';
import { useGetApiKeys } from '@/data/operations/apiKeys';
import { payments } from '@/platform/payments';
import { appleMerchantId } from '../../../config/services.json';

/** Starts Stripe with the key that the server gives, and again when it changes. */
export const useStartPayments = () => {
  const publishableKey = useGetApiKeys().apiKeys?.stripePublic;
  useEffect(() => {
    if (publishableKey)
      void send(() => payments.start({ publishableKey, merchantIdentifier: appleMerchantId }));
  }, [publishableKey]);
};
