import { shuffled } from '@/data/rules/shuffled';

export const HOW_DID_YOU_HEAR = [
  'Reddit',
  'Fennock host',
  'Rescue / shelter',
  'Facebook',
  'Tiktok',
  'Instagram',
  'Trainer',
  'Google search',
  'Youtube',
  'Friend / word of mouth',
  'Other',
];

/** Drawn once per run of the app, so that no answer gains from its place and every picker shows one order. */
export const HOW_DID_YOU_HEAR_RANDOM = shuffled(HOW_DID_YOU_HEAR);

/** Stands for "Other", whose answer is the guest's own text. */
export const OTHER_ANSWER = '__custom';

/** The answers that name a network, where the guest may tell whose account it was. */
export const asksForAccount = (firstHear?: string | null) =>
  firstHear === 'Tiktok' || firstHear === 'Instagram';
