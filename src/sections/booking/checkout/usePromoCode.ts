import { useEffect, useState } from 'react';
import { readNow } from '@/data/client/readNow';
import { showAlert } from '@/platform/alert';
import { DISCOUNT_QUERY, useGetDiscount } from '../documents';

/** The promo code of a booking: as it is typed, as the price follows it, and as it is sent. */
export const usePromoCode = (spotId: string, savedCode: string) => {
  const [text, setText] = useState(savedCode);
  const [applied, setApplied] = useState(savedCode);
  const [refused, setRefused] = useState<string>();
  const sent = text === refused ? '' : text;

  const { getDiscount, discount } = useGetDiscount(spotId);
  useEffect(() => {
    const code = text.trim();
    if (code) void getDiscount(code);
  }, [text, getDiscount]);

  return {
    text,
    change: setText,
    applied,
    sent,
    discount,
    /** The price follows the code once the guest has left its field. */
    apply: () => setApplied(sent),
    /** Whether the server takes the code. If not, the guest is told, and the next "Book" goes on without it. */
    confirm: async () => {
      const discountCode = sent.trim();
      const ask = () => readNow(DISCOUNT_QUERY, { spotId, discountCode });
      // Without an answer the server decides when it books.
      const fault = discountCode && (await ask().catch(() => undefined))?.error;
      setApplied(fault ? '' : sent);
      if (!fault) return true;
      setRefused(text);
      showAlert(
        'Please check the promo code',
        `“${discountCode}”: ${fault} Press “Book” again to go on without it.`,
      );
      return false;
    },
  };
};
