/*
 * Shows which credits pay for a booking, with the user's balances as small print. One call to
 * `creditsBreakdown` gives both.
 */
import { RegularS1 } from '@/ui/text/variants';
import { type Credits, creditsBreakdown } from './breakdowns';
import type { RecordSheetProps } from './createSheetProvider';
import { PriceRow } from './PriceRow';
import { PriceSheet } from './PriceSheet';

export const CreditsModal = ({ record, onClose }: RecordSheetProps<Credits>) => {
  if (!record) return null;
  // `balances` goes below the total as children; `PriceSheet` takes just the parts and total.
  const { balances, ...breakdown } = creditsBreakdown(record);
  return (
    <PriceSheet title="Credits breakdown" onClose={onClose} breakdown={breakdown}>
      {balances.map((balance) => (
        <PriceRow key={balance.label} {...balance} Text={RegularS1} />
      ))}
    </PriceSheet>
  );
};
