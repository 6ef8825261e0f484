import { shuffled } from '../shuffled';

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
