/*
 * Splits a booking's discount into its general and membership parts, and renders no sheet without
 * a record.
 */
import { type Discounts, discountBreakdown } from './breakdowns';
import type { RecordSheetProps } from './createSheetProvider';
import { PriceSheet } from './PriceSheet';

export const DiscountModal = ({ record, onClose }: RecordSheetProps<Discounts>) =>
  record && (
    <PriceSheet title="Discounts breakdown" onClose={onClose} breakdown={discountBreakdown(record)} />
  );
