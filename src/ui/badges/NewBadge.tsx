/*
 * Draws a SpotBadge with a fixed text, icon and colours; the caller's props are spread first, so
 * they can't replace these.
 */
import { Icons } from '@/icons/Icons';
import { SpotBadge, type SpotBadgeProps } from './SpotBadge';

export const NewBadge = (props: SpotBadgeProps) => (
  <SpotBadge
    {...props}
    text="New"
    textColor="secondaryBlue500"
    Icon={Icons.HelloIcon}
    iconColor="secondaryBlue500"
    background="azure"
  />
);
