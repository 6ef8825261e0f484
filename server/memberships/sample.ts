import type { Marketplace } from '../marketplace';

export const sampleMemberships = (_: Marketplace) => undefined;
