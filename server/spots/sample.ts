import type { Marketplace } from '../marketplace';

export const sampleSpots = (_: Marketplace) => undefined;
