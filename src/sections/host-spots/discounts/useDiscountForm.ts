/*
 * Holds the fields of a discount code and the two requests that save or expire it. Values start
 * from the given discount or from defaults for a new one. Both requests go through one lock, and
 * when one succeeds the list is told which tab to show before the screen is left. A request that
 * throws skips that last step, so the form stays open with its input.
 */
import { useState } from 'react';
import type { HostScreenProps } from '@/app/routes/screenProps';
import type { SpotEditParams } from '@/app/routes/spotEdit';
import { useCreateDiscount, useUpdateDiscount } from '@/data/operations/spots/discounts';
import { readDecimal } from '@/data/rules/decimals';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import { useSaving } from '@/flows/flash-messages/useSaving';
import { useLeave } from '@/flows/navigation/useLeave';
import { showAlert } from '@/platform/alert';
import { expiredNow, expiryDay, sentExpiry } from './discountRules';

/** A code that is made or changed, and what the form's buttons do. */
export const useDiscountForm = ({ route, navigation }: HostScreenProps<'CreateDiscount', SpotEditParams>) => {
  const { spot, discount, onUpdated, onExipred } = route.params;
  const [code, setCode] = useState(discount?.code ?? '');
  // A missing amount or one of 0 starts as an empty field, where the placeholder shows.
  const [amount, setAmount] = useState(discount?.amount ? String(discount.amount) : '');
  const [day, setDay] = useState(expiryDay(discount));
  const [oneOff, setOneOff] = useState(discount?.oneOff ?? true);
  const [onlyFirstTime, setOnlyFirstTime] = useState(discount?.onlyFirstTime ?? false);
  // Tells which of the two requests holds the lock, so that the right button shows its progress.
  const [isExpiring, setIsExpiring] = useState(false);
  const { createDiscount } = useCreateDiscount();
  const { updateDiscount } = useUpdateDiscount();
  const showFlashMessage = useFlashMessage();
  const leave = useLeave(navigation);
  // One lock for both buttons: they change the same code.
  const { busy, run } = useSaving();

  const changeAmount = (text: string, isLeaving = false) => {
    // An emptied field is read as 0, so clearing it raises no alert. Leaving it then writes
    // "0.00".
    const found = readDecimal(text || '0');
    // The state isn't touched here, so the last valid amount remains.
    if (found === null) return showAlert('Error', 'Invalid discount value format');
    setAmount(isLeaving ? found.toFixed(2) : text);
  };
  const dollars = readDecimal(amount) ?? 0;

  const finish = (showList: () => void) => {
    showList();
    leave();
  };

  const save = () =>
    void run(async () => {
      // Whitespace is taken out everywhere, so "WOOF 5" is sent as "WOOF5".
      const variables = {
        code: code.replace(/\s/g, ''),
        amount: dollars,
        expiredAt: sentExpiry(day, spot.timezone),
        oneOff,
        onlyFirstTime,
        spotIds: [spot.id],
      };
      if (discount) {
        await updateDiscount({ variables: { id: discount.id, ...variables } });
        showFlashMessage({ description: 'Discount code updated successfully' });
      } else {
        await createDiscount({ variables });
      }
      finish(onUpdated);
    });

  const expire = () =>
    void run(async () => {
      if (!discount) return;
      setIsExpiring(true);
      try {
        const expiredAt = expiredNow(spot.timezone);
        // Of the form's fields just the amount goes along; edits to the code or the check boxes
        // aren't sent.
        await updateDiscount({ variables: { id: discount.id, expiredAt, amount: dollars } });
        showFlashMessage({ description: 'Discount code expired successfully' });
        finish(onExipred);
      } finally {
        // Reset after a failure too, or the save button could no longer show its progress.
        setIsExpiring(false);
      }
    });

  return {
    code,
    setCode,
    amount,
    changeAmount,
    day,
    setDay,
    oneOff,
    setOneOff,
    onlyFirstTime,
    setOnlyFirstTime,
    save,
    saving: busy && !isExpiring,
    expire,
    expiring: isExpiring,
    busy,
  };
};
