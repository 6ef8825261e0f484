import { useEffect, useEffectEvent, useState } from 'react';
import { readNow } from '@/data/client/readNow';
import { showAlert } from '@/platform/alert';
import { useIsNew } from '@/platform/early-presses';
import { DISCOUNT_QUERY, useGetDiscount } from '../documents';

/** The promo code of a booking: as it is typed, as the price follows it, and as it is sent. */
export const usePromoCode = (spotId: string, savedCode: string) => {
  const [text, setText] = useState(savedCode);
  const [applied, setApplied] = useState(savedCode);
  const [isLeft, setIsLeft] = useState(false);
  const [refused, setRefused] = useState<string>();

  const { getDiscount, discount: answer } = useGetDiscount(spotId);
  // One that can't be used takes nothing off, whatever it was worth.
  const discount = answer?.error ? { ...answer, amount: 0 } : answer;
  // In a browser the press of "Book" itself may leave the field.
  const hasJustLeft = useIsNew(isLeft);
  // Who goes on has read under the field that the code is invalid, and sees the total without it.
  const isRead = isLeft && !hasJustLeft && !!discount?.error;
  const sent = isRead || text === refused ? '' : text;
  const look = (typed: string) => {
    const code = typed.trim();
    if (code) void getDiscount(code);
  };
  const lookForSaved = useEffectEvent(() => look(text));
  useEffect(() => lookForSaved(), []);

  return {
    text,
    applied,
    sent,
    discount,
    change: (typed: string) => {
      setText(typed);
      setIsLeft(false);
      look(typed);
    },
    /** The price follows the code once the guest has left its field. */
    apply: () => {
      setApplied(sent);
      setIsLeft(true);
    },
    /** Whether the code still holds. If not, the guest is told, and may book without it. */
    confirm: async () => {
      const discountCode = sent.trim();
      const ask = () => readNow(DISCOUNT_QUERY, { spotId, discountCode });
      // Without an answer the server decides when it books.
      const fault = discountCode && (await ask().catch(() => undefined))?.error;
      setApplied(fault ? '' : sent);
      if (!fault) return true;
      setRefused(text);
      showAlert('Please check the promo code', `${fault} Press “Book” again to go on without it.`);
      return false;
    },
  };
};
