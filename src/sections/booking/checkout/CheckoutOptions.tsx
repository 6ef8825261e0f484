/*
 * Lays out the optional parts of a checkout: a note, the spot's extras and a promo code. Their
 * values live in the `checkout` that is passed in, and just the open state of the sections is kept
 * here, so closing one unmounts its fields without losing what was entered. A promo code is passed
 * on with each change of its text, but applied when its field loses the focus.
 */
import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import { promoCodeStatus } from '@/data/rules/bookings/checkout';
import { afterPress } from '@/platform/press';
import { Field } from '@/ui/fields/Field';
import { Divider } from '@/ui/layout/Divider';
import { ExtraListItem } from '../ExtraListItem';
import { PromoCodeStatus } from '../PromoCodeStatus';
import { TitleChevronLine } from '../TitleChevronLine';
import type { Checkout } from './useCheckout';

/** What a guest may add to a booking. Each section is closed at first. */
export const CheckoutOptions = ({ checkout }: { checkout: Checkout }) => {
  const [noteOpen, setNoteOpen] = useState(false);
  const [extrasOpen, setExtrasOpen] = useState(false);
  const [promoOpen, setPromoOpen] = useState(false);
  const { spot, note, extras, promoCode } = checkout;
  // A spot whose list of extras is missing or empty gets neither the section nor its divider.
  const hasExtras = !!spot.extras?.length;

  return (
    <>
      <TitleChevronLine title="Add brief note to the host" status={noteOpen} setStatus={setNoteOpen} />
      {noteOpen && (
        <Field aria-label="Note to the host" multiline value={note} onChangeText={checkout.setNote} />
      )}
      <Divider />
      {hasExtras && (
        <TitleChevronLine
          title="Extras"
          status={extrasOpen}
          setStatus={(open) => {
            // The keyboard may still be up from the note or the promo code, and would take room
            // from the list that opens.
            Keyboard.dismiss();
            setExtrasOpen(open);
          }}
        />
      )}
      {hasExtras && extrasOpen && (
        <View>
          {spot.extras?.map((extra) => (
            <ExtraListItem
              key={extra.id}
              item={extra}
              checked={extras.ids.includes(extra.id)}
              onChecked={extras.toggle}
            />
          ))}
        </View>
      )}
      {hasExtras && <Divider />}
      <TitleChevronLine title="Add a promo code" status={promoOpen} setStatus={setPromoOpen} />
      {promoOpen && (
        <View>
          <Field
            aria-label="Promo code"
            autoCapitalize="none"
            autoCorrect={false}
            value={promoCode.text}
            onChangeText={promoCode.change}
            // Or the press on "Book" that leaves the field would find it disabled.
            onBlur={() => afterPress(promoCode.apply)}
            status={promoCodeStatus(promoCode.discount, promoCode.text)}
          />
          <PromoCodeStatus promoCode={promoCode.text} discountResult={promoCode.discount} />
        </View>
      )}
      <Divider />
    </>
  );
};
