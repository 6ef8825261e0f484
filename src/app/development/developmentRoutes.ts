/*
 * Lists the development screens with their headers; each `require` stands inside a function, so
 * this table loads a screen's module only when the screen is asked for.
 */
import { backHeaderOptions } from '@/flows/headers/headerOptions';
import type { RouteTable } from '../navigators/Stack';
import type { DevelopmentParams } from '../routes/root';

/** What only a development build has. */
export const developmentRoutes: RouteTable<DevelopmentParams> = {
  Gallery: { screen: () => require('../gallery/Gallery').Gallery, options: backHeaderOptions('Gallery') },
  GalleryPage: { screen: () => require('../gallery/Gallery').GalleryPage, options: backHeaderOptions('') },
  DevelopmentMenu: {
    screen: () => require('./DevelopmentMenu').DevelopmentMenu,
    options: backHeaderOptions('Development'),
  },
};
