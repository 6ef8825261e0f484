import { Icons } from '@/icons/Icons';
import type { Icon } from '@/icons/standardIcon';

/** By the server's value, as `ENCLOSURE_TYPE`. */
export const ENCLOSURE_ICON: Record<string, Icon> = {
  FULLY_FENCED: Icons.FenceOutlineIcon,
  PARTIALLY_FENCED: Icons.PartiallyFenceIcon,
  UNFENCED: Icons.UnfencedFenceIcon,
};
