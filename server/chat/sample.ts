import type { Marketplace } from '../marketplace';

export const sampleChats = (_: Marketplace) => undefined;
