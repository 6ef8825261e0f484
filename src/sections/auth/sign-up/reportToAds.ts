import { send } from '@/data/analytics/send';
import { logAppsflyerEvent } from '@/data/analytics/track';
import { facebook } from '@/platform/facebook';

/** Tells the services behind the ads of a sign-up; of a host's as a lead. */
export const reportToAds = (userId: string, kind?: 'host') => {
  if (!kind) {
    void send(() => facebook.logEvent('CompletedRegistration', `complete_registration.${userId}`));
    return;
  }
  void send(() => facebook.logEvent('Lead', `lead.${userId}`));
  void logAppsflyerEvent('af_customer_segment', userId);
};
