/*
 * Explains to a host what a reservation brings before extras. The last record feeds the breakdown,
 * so the lines stay while the sheet closes.
 */
import { RegularS1 } from '@/ui/text/variants';
import { type HostPrice, hostPriceBreakdown } from './breakdowns';
import type { RecordSheetProps } from './createSheetProvider';
import { DogPriceNote } from './DogPriceNote';
import { PriceSheet } from './PriceSheet';
import { useLastRecord } from './useLastRecord';

export const HostPriceModal = ({ record, onClose }: RecordSheetProps<HostPrice>) => {
  const shown = useLastRecord(record);
  // Nothing was opened yet, so there is nothing to break down.
  if (!shown) return null;
  return (
    <PriceSheet
      title="Base price breakdown"
      present={!!record}
      onClose={onClose}
      breakdown={hostPriceBreakdown(shown)}
    >
      <RegularS1>Price = list price x dogs x hour.</RegularS1>
      <DogPriceNote />
    </PriceSheet>
  );
};
