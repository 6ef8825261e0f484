import type { Links } from './types';

export const links: Links = {
  open: async (address) => {
    window.open(address, '_blank', 'noopener');
  },
  // A page can't open the browser's settings.
  openAppSettings: async () => undefined,
};
