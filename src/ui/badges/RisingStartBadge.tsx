/*
 * Draws a SpotBadge in orange tones; its fixed text, icon and colours come after the spread props
 * and so win over them.
 */
import { Icons } from '@/icons/Icons';
import { SpotBadge, type SpotBadgeProps } from './SpotBadge';

export const RisingStartBadge = (props: SpotBadgeProps) => (
  <SpotBadge
    {...props}
    text="Rising star"
    textColor="#D7860E"
    Icon={Icons.StarOutlineIcon}
    iconColor="#E39828"
    background="lightOrange"
  />
);
