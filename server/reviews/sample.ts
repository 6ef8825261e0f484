import type { Marketplace } from '../marketplace';

export const sampleReviews = (_: Marketplace) => undefined;
