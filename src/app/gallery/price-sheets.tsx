/*
 * Opens five price sheets, each from its own button and with fixed amounts. `Page` nests the five
 * providers, and `Buttons` inside them takes one opening function from each hook, then calls it on
 * press with that sheet's figures. The amounts are passed as written; nothing on this page works
 * them out.
 */
import { ScrollView } from 'react-native';
import {
  BasePriceProvider,
  CreditsProvider,
  DiscountProvider,
  ExtrasProvider,
  HostPriceProvider,
  useBasePriceModal,
  useCreditsModal,
  useDiscountModal,
  useExtrasModal,
  useHostReservationPriceModal,
} from '@/flows/price-sheets/providers';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';

/**
 * The prices add up to 5 + 12.5 = 17.5, which the Extras button passes separately as
 * `totalExtras`. Change both together, or the total won't match the list.
 */
const EXTRAS = [
  { id: '1', title: 'Towels', price: 5 },
  { id: '2', title: 'A long title of an extra that goes on in a second line', price: 12.5 },
];

/**
 * A component of its own because its hooks need the providers above it; called in `Page`, they
 * would run outside the providers that `Page` renders.
 */
const Buttons = () => {
  const openBasePrice = useBasePriceModal();
  const openCredits = useCreditsModal();
  const openDiscounts = useDiscountModal();
  const openExtras = useExtrasModal();
  const openHostPrice = useHostReservationPriceModal();
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 16 }}>
      <SecondaryButton
        title="Booking subtotal"
        onPress={() => openBasePrice({ price: 15, dogs: 3, hours: 0.5, extras: 5 })}
      />
      <SecondaryButton
        title="Credits"
        onPress={() =>
          openCredits({
            totalPrice: 30,
            credits: 50,
            roamcardCredits: 10,
            creditsValue: 30,
            remainingRoamcardedCredits: 1240,
          })
        }
      />
      <SecondaryButton
        title="Discounts"
        onPress={() => openDiscounts({ totalDiscount: 12, roamcardDiscount: 5 })}
      />
      <SecondaryButton title="Extras" onPress={() => openExtras({ extras: EXTRAS, totalExtras: 17.5 })} />
      <SecondaryButton title="Host price" onPress={() => openHostPrice({ price: 10, dogs: 3, hours: 2 })} />
    </ScrollView>
  );
};

export const Page = () => (
  <BasePriceProvider>
    <CreditsProvider>
      <DiscountProvider>
        <ExtrasProvider>
          <HostPriceProvider>
            <Buttons />
          </HostPriceProvider>
        </ExtrasProvider>
      </DiscountProvider>
    </CreditsProvider>
  </BasePriceProvider>
);
