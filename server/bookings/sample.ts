import type { Marketplace } from '../marketplace';

export const sampleBookings = (_: Marketplace) => undefined;
