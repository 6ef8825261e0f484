import { openOutside } from '@/data/device/openOutside';
import { links } from '@/platform/links';

interface Network {
  name: string;
  logo: number;
  /** Its app; the schemes are declared in app.config.ts. */
  app: string;
  page: string;
}

export const NETWORKS: readonly Network[] = [
  {
    name: 'TikTok',
    logo: require('../../../../assets/social-media/tiktok.png'),
    app: 'snssdk1233://',
    page: 'https://www.tiktok.com',
  },
  {
    name: 'Instagram',
    logo: require('../../../../assets/social-media/instagram.png'),
    app: 'instagram://app',
    page: 'https://www.instagram.com',
  },
  {
    name: 'Facebook',
    logo: require('../../../../assets/social-media/facebook.png'),
    app: 'fb://feed',
    page: 'https://www.facebook.com',
  },
];

/** Opens the network's app, or its page where the app is missing. */
export const openNetwork = async ({ app, page }: Network) => {
  const hasApp = await links.canOpen(app).catch(() => false);
  openOutside(hasApp ? app : page);
};
