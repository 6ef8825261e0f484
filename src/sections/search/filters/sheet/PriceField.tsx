/*
 * Draws a labelled field for one price in whole dollars. The price belongs to the parent, while
 * the field keeps its focus and whether a decimal separator was typed.
 */
import { useState } from 'react';
import { Field } from '@/ui/fields/Field';
import { Column } from '@/ui/layout/Column';
import { MediumP } from '@/ui/text/variants';
import { typePrice } from './typedPrice';

interface PriceFieldProps {
  label: string;
  price?: number;
  onPriceChange: (price?: number) => void;
  onPriceBlur: () => void;
}

/** Shows the dollar sign while nobody types. */
export const PriceField = ({ label, price, onPriceChange, onPriceBlur }: PriceFieldProps) => {
  const [isFocused, setIsFocused] = useState(false);
  const [hasPoint, setHasPoint] = useState<boolean>();
  const dollars = price === undefined ? '' : String(price);

  // After "12." the field still reads 12, so the next key gives "127"; the remembered point keeps
  // that 7 out of the dollars. An empty text reports undefined, but "0" reports the price 0.
  const change = (text: string) => {
    const typed = typePrice(text, { dollars, hasPoint });
    setHasPoint(typed.hasPoint);
    onPriceChange(typed.dollars ? Number(typed.dollars) : undefined);
  };
  // Forgetting the point lets a later visit add digits: 12 can then become 125.
  const leave = () => {
    setIsFocused(false);
    setHasPoint(false);
    onPriceBlur();
  };

  return (
    <Column flex={1} self="stretch">
      <MediumP margin={{ bottom: 8 }}>{label}</MediumP>
      <Field
        aria-label={`${label} price`}
        placeholder="Any"
        keyboardType="number-pad"
        value={dollars && !isFocused ? `$${dollars}` : dollars}
        onChangeText={change}
        onFocus={() => setIsFocused(true)}
        onBlur={leave}
      />
    </Column>
  );
};
