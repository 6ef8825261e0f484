/*
 * States the pricing rules in words; the text is fixed, not computed.
 */
import { RegularS1, SemiBoldS1 } from '@/ui/text/variants';

export const DogPriceNote = () => (
  <RegularS1>
    <SemiBoldS1>Note:</SemiBoldS1> All dogs after the first dog are 50% off; 30 min bookings are 75% of the 1
    hour price.
  </RegularS1>
);
