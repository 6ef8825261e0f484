/*
 * Lists the chosen extras with their dollar prices while there is a record; an extra with no price
 * reads $0.00.
 */
import { type Extras, extrasBreakdown } from './breakdowns';
import type { RecordSheetProps } from './createSheetProvider';
import { PriceSheet } from './PriceSheet';

export const ExtrasModal = ({ record, onClose }: RecordSheetProps<Extras>) =>
  record && (
    <PriceSheet
      title="Extras breakdown"
      onClose={onClose}
      breakdown={extrasBreakdown(record)}
      containerStyle={{ paddingTop: 32, paddingBottom: 8 }}
    />
  );
