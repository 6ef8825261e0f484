/*
 * Marks a reservation with a small chip. The visit's status decides whether there is a chip and
 * how it looks, while the reservation's own status supplies the words.
 */
import type { HostVisitStatus } from '@/data/rules/bookings/hostVisitStatus';
import { RESERVATION_STATUS } from '@/data/rules/constants';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Chip } from '@/ui/marks/Chip';

interface StatusChipProps {
  item: { status?: string | null };
  status: HostVisitStatus | undefined;
}

const { CONFIRMED, CANCELLED_BY } = RESERVATION_STATUS;

/**
 * The key type admits null and undefined, so a reservation's status can be looked up without a
 * check first.
 */
const LABELS = new Map<string | null | undefined, string>([
  [CONFIRMED, 'Confirmed'],
  [CANCELLED_BY.ADMIN, 'Canceled by admin'],
  [CANCELLED_BY.HOST, 'Canceled by host'],
  [CANCELLED_BY.GUEST, 'Canceled by guest'],
]);

export const StatusChip = ({ item, status }: StatusChipProps) => {
  // A past visit gets no chip, nor does one whose status isn't known.
  if (!status || status === 'Past') return null;
  if (status === 'Active') return <Chip text="Visiting now" />;
  // A status without an entry in the map is shown as it is.
  const label = LABELS.get(item.status) ?? item.status ?? '';
  if (status === 'Confirmed')
    return <Chip text={label} leftIcon={<Icons.CheckIcon size={16} color={Palette.white} />} />;
  // Whatever status is left gets the warning look.
  return (
    <Chip
      text={label}
      backgroundColor="alertError500"
      leftIcon={<Icons.WarningTriangleOutlineIcon size={16} color={Palette.white} />}
    />
  );
};
