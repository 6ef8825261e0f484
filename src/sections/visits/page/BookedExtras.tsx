/*
 * Tells how many extras a visit has, names them with their prices, and lets a guest who may modify
 * the visit change them. The count comes from the visit and the names from the spot's current
 * offer, so the two can differ.
 */
import pluralize from 'pluralize';
import { inCredits } from '@/data/rules/money';
import { Icons } from '@/icons/Icons';
import type { Visit } from '@/sections/booking/visit';
import { IconTitleStart } from '@/ui/rows/IconTitleStart';
import { RegularP } from '@/ui/text/variants';
import { TouchableDashText } from '@/ui/touchables/TouchableDashText';

interface BookedExtrasProps {
  reservation: Visit;
  canModify: boolean;
  openModify: () => void;
}

/** The extras of a visit, or that there are some to book. */
export const BookedExtras = ({ reservation, canModify, openModify }: BookedExtrasProps) => {
  const offered = reservation.spot?.extras ?? [];
  // Matched by fromId, the id of the offered extra. With two booked and one since dropped, the
  // text says "2 extras selected" above a single name; with both dropped, the row of names is left
  // out.
  const booked = new Set(reservation.extras?.map(({ fromId }) => fromId));
  // With nothing booked, the section is there just to invite, which takes both an offer and the
  // right to modify.
  if (!booked.size && !(offered.length && canModify)) return null;
  // The spot may have dropped an extra since. It still counts.
  const names = offered
    .filter(({ id }) => booked.has(id))
    .map(({ title, price }) => `${title ?? 'Extra'} (${inCredits(price)})`);
  return (
    <IconTitleStart>
      <Icons.StarCheckIcon />
      <>
        <RegularP color="alertSuccess500">
          {booked.size ? `${pluralize('extra', booked.size, true)} selected` : 'Extras available!'}
        </RegularP>
        {(names.length > 0 || !booked.size) && (
          <TouchableDashText showEditIcon editColor="mediumGray" disabled={!canModify} onPress={openModify}>
            <RegularP style={{ flexShrink: 1 }}>{names.join(', ') || 'Select extras'}</RegularP>
          </TouchableDashText>
        )}
      </>
    </IconTitleStart>
  );
};
