/*
 * Shows a guest how a booking's subtotal comes about, from a record that an opener supplies. The
 * breakdown is computed from the last record, while `present` follows the current one.
 */
import { inCredits } from '@/data/rules/money';
import { RegularS1, SemiBoldS1 } from '@/ui/text/variants';
import { type BasePrice, basePriceBreakdown } from './breakdowns';
import type { RecordSheetProps } from './createSheetProvider';
import { DogPriceNote } from './DogPriceNote';
import { PriceSheet } from './PriceSheet';
import { useLastRecord } from './useLastRecord';

export const BasePriceModal = ({ record, onClose }: RecordSheetProps<BasePrice>) => {
  // Once `record` is cleared this still holds the old one, so the closing sheet keeps its figures.
  const shown = useLastRecord(record);
  if (!shown) return null;
  return (
    <PriceSheet
      title="Booking subtotal breakdown"
      present={!!record}
      onClose={onClose}
      breakdown={basePriceBreakdown(shown)}
    >
      <RegularS1>
        List price: <SemiBoldS1>{inCredits(shown.price)}</SemiBoldS1> per dog per hour
      </RegularS1>
      <DogPriceNote />
    </PriceSheet>
  );
};
