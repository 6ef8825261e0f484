import { shuffled } from '@/data/rules/shuffled';
import type { SubscriptionReason } from '@/data/schema/enumerations';

export const REASON_TEXTS: Record<SubscriptionReason, string> = {
  NOT_USING: 'Not using enough',
  TOO_EXPENSIVE: 'Too expensive or not worth the cost',
  BAD_EXPIRIENCE: 'Bad experience with spot or host',
  NO_SPOTS_AROUND: 'No nearby or suitable spots',
  LIVE_CHANGE: 'Moving or life change',
  PET_RELATED: 'Pet-related reason',
  AGAINST_SUBSCRIPTION: 'Don’t like the subscription model',
  ACCIDENTIAL_SIGN_UP: 'Accidental sign up',
  APP_ISSUE: 'App, billing, or policy issues',
  NEED_A_BREAK: 'Seasonal or temporary pause',
  OTHER: 'Other',
};

/** Drawn once per run of the app, so that the order stays when the page opens again. */
export const REASONS_RANDOM = shuffled(Object.keys(REASON_TEXTS) as SubscriptionReason[]);
