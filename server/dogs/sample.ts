import type { Marketplace } from '../marketplace';

export const sampleDogs = (_: Marketplace) => undefined;
