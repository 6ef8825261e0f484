/*
 * Defines the five price sheets and turns each into a provider and an opening hook. A screen
 * passes a record to the opener, the sheet gets it as `record`, and a breakdown function turns it
 * into lines for `PriceSheet`. The sheets themselves stay private to the module, so screens reach
 * them through the exported pairs.
 */
import { inCredits } from '@/data/rules/money';
import { createSheetProvider, type RecordSheetProps, useLastRecord } from '@/ui/sheet/createSheetProvider';
import { RegularS1, SemiBoldS1 } from '@/ui/text/variants';
import {
  type BasePrice,
  basePriceBreakdown,
  type Credits,
  creditsBreakdown,
  discountBreakdown,
  type Discounts,
  type Extras,
  extrasBreakdown,
  type HostPrice,
  hostPriceBreakdown,
} from './breakdowns';
import { DogPriceNote, PriceRow, PriceSheet } from './PriceSheet';

const BasePriceModal = ({ record, onClose }: RecordSheetProps<BasePrice>) => {
  // The breakdown uses `shown` and not `record`, which is already undefined while the sheet
  // closes.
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

/**
 * For 3 dogs at $10 and 2 hours this lists $20 for the first dog, $20 for the other two and a
 * total of $40.
 */
const HostPriceModal = ({ record, onClose }: RecordSheetProps<HostPrice>) => {
  const shown = useLastRecord(record);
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

const CreditsModal = ({ record, onClose }: RecordSheetProps<Credits>) => {
  // `creditsBreakdown` reads the record's fields at once, so it must not run without one.
  if (!record) return null;
  // Splits off the balances, which are no part of the total and go below it as smaller rows.
  const { balances, ...breakdown } = creditsBreakdown(record);
  return (
    <PriceSheet title="Credits breakdown" onClose={onClose} breakdown={breakdown}>
      {balances.map((balance) => (
        <PriceRow key={balance.label} {...balance} Text={RegularS1} />
      ))}
    </PriceSheet>
  );
};

/**
 * A total of 12 with 5 from the membership shows as 7 general and 5 membership.
 */
const DiscountModal = ({ record, onClose }: RecordSheetProps<Discounts>) =>
  record && (
    <PriceSheet title="Discounts breakdown" onClose={onClose} breakdown={discountBreakdown(record)} />
  );

const ExtrasModal = ({ record, onClose }: RecordSheetProps<Extras>) =>
  record && (
    <PriceSheet
      title="Extras breakdown"
      onClose={onClose}
      breakdown={extrasBreakdown(record)}
      containerStyle={{ paddingTop: 32, paddingBottom: 8 }}
    />
  );

/**
 * Created once at module level: a call inside a component would make a new context and provider
 * type on each render.
 */
export const [BasePriceProvider, useBasePriceModal] = createSheetProvider(BasePriceModal);
export const [CreditsProvider, useCreditsModal] = createSheetProvider(CreditsModal);
export const [DiscountProvider, useDiscountModal] = createSheetProvider(DiscountModal);
export const [ExtrasProvider, useExtrasModal] = createSheetProvider(ExtrasModal);
export const [HostPriceProvider, useHostReservationPriceModal] = createSheetProvider(HostPriceModal);
