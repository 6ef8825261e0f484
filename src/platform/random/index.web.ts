/*
 * Takes the UUID from Web Crypto, which browsers offer in secure contexts only.
 */
import type { RandomUuid } from './types';

export const randomUuid: RandomUuid = () => crypto.randomUUID();
