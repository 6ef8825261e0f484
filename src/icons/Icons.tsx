/*
 * Collects the icons in one object by name. The special ones are spread last, so they win over a
 * standard icon of the same name.
 */
import { bookings } from './artwork/bookings';
import { controls } from './artwork/controls';
import { outdoors } from './artwork/outdoors';
import { social } from './artwork/social';
import { statuses } from './artwork/statuses';
import { specialIcons } from './specialIcons';
import { standardIcons } from './standardIcon';

export const Icons = {
  ...standardIcons(controls),
  ...standardIcons(statuses),
  ...standardIcons(social),
  ...standardIcons(bookings),
  ...standardIcons(outdoors),
  ...specialIcons,
};
