/*
 * Turns a photo count into one of two notes: what is still to be added, or praise once nothing is.
 */
import pluralize from 'pluralize';
import { ENOUGH_PHOTOS } from '@/data/rules/spots/spots';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { IconTitleDescription } from '@/ui/rows/IconTitleDescription';
import { MediumP, RegularP, SemiBoldP } from '@/ui/text/variants';

/** How many photos there are, and how many are still worth adding. */
export const PhotosCountNote = ({ count }: { count: number }) => {
  const title = <MediumP>{count} photos added!</MediumP>;
  // Zero at exactly ENOUGH_PHOTOS and negative above it, and both lead to the praise. One photo
  // short gives 1, which `pluralize` words as "1 more photo"; two short gives "2 more photos".
  const remaining = ENOUGH_PHOTOS - count;
  return remaining > 0 ? (
    <IconTitleDescription>
      <Icons.PhotoIcon size={24} />
      {title}
      <RegularP>
        Upload{' '}
        <SemiBoldP>
          {remaining} more {pluralize('photo', remaining)}
        </SemiBoldP>{' '}
        to showcase your spot. Make sure to include the space, fencing and parking area.
      </RegularP>
    </IconTitleDescription>
  ) : (
    <IconTitleDescription>
      <Icons.CheckmarkOutlineIcon size={24} color={Palette.primaryGreen500} />
      {title}
      <RegularP>Well done! Spots with 10+ photos statistically earn 10 times more!</RegularP>
    </IconTitleDescription>
  );
};
