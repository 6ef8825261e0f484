/*
 * Holds the state of one checkout and derives three things from it: the price preview, the
 * variables of the booking and the intent saved for later. All three build on the same visit
 * object, so a changed day, dog count or extra reaches each of them. They differ in the promo code
 * they take: the applied one for the preview, the sent one for the booking, the typed one for the
 * intent.
 */
import { useEffect, useState } from 'react';
import type { BookingParams } from '@/app/routes/booking';
import { appVersion } from '@/data/client/environment';
import { handled } from '@/data/client/handled';
import { UUID } from '@/data/client/storageKeys';
import { useGetUser } from '@/data/operations/people/currentUser';
import { READ_AGAIN } from '@/data/operations/readAgain';
import { useGetSpot } from '@/data/operations/spots/spots';
import { CreatedPlatform } from '@/data/schema/createdFrom';
import { useFirstHear } from '@/flows/first-hear/useFirstHear';
import { os } from '@/platform/os';
import { store } from '@/platform/store';
import { type SavedIntent, useUpdateIntent } from '../documents';
import { usePricePreview } from '../paying/usePricePreview';
import { areExtrasOffered, useChosenExtras } from '../useChosenExtras';
import { usePromoCode } from './usePromoCode';

/** A booking in the making: what the guest chose, what it costs, and what is sent of it. */
export const useCheckout = (
  { details, ...chosen }: BookingParams['SpotBooking'],
  savedIntent: SavedIntent | undefined,
) => {
  const { spot: known, createdFrom = null } = details;
  // The spot from the route stands in until the query answers, so the rest of the hook has a spot
  // from the first render.
  const { spot = known, loading } = useGetSpot(known.id);
  const { user } = useGetUser();
  const [dogsCount, setDogsCount] = useState(chosen.dogsCount);
  const [availableTime, setAvailableTime] = useState(chosen.availableTime);
  // Read at the first render only, as is the discount code below: a saved intent that arrives
  // later would change neither.
  const [note, setNote] = useState(savedIntent?.note ?? '');
  const promoCode = usePromoCode(spot.id, savedIntent?.discountCode ?? '');
  const offered = spot.extras ?? [];
  // What the last checkout left and isn't offered any more goes without a word.
  const restored = offered.filter(({ id }) => savedIntent?.extraIds?.includes(id));
  // While the spot loads, undefined is passed instead of a list, because the extras known from the
  // route may not be the current ones.
  const extras = useChosenExtras(offered, loading ? undefined : restored);
  // Undefined until the guest touches the box. After that even false wins over the account's own
  // consent, so a tick can be taken back.
  const [agreed, setAgreed] = useState<boolean>();
  const hear = useFirstHear(user?.firstHear);

  useEffect(() => {
    void store.setItem('savedDogsCount', String(dogsCount));
  }, [dogsCount]);

  const visit = {
    spotId: spot.id,
    date: availableTime.startDate,
    time: availableTime.startTime,
    length: availableTime.length,
    quantity: dogsCount,
    extraIds: extras.ids,
    createdFrom,
  };
  const preview = usePricePreview({ ...visit, discountCode: promoCode.applied }, READ_AGAIN.spot);
  const booking = { ...visit, note, discountCode: promoCode.sent };

  const { updateIntent } = useUpdateIntent();

  return {
    spot,
    user,
    dogsCount,
    setDogsCount,
    availableTime,
    setAvailableTime,
    note,
    setNote,
    extras,
    promoCode,
    hear,
    tosAgree: agreed ?? user?.tosAgree ?? false,
    setTosAgree: setAgreed,
    preview,
    /** The price of what "Book" would send; none when that can't be had any more. */
    confirmPrice: async () => {
      // Both checks run to their end before either result is looked at, so a lost extra doesn't
      // keep the promo code from being checked.
      const stands = await Promise.all([areExtrasOffered(spot.id, extras.ids), promoCode.confirm()]);
      if (stands.includes(false)) return undefined;
      return preview.askPrice({ ...visit, discountCode: promoCode.sent });
    },
    /** What `reserve` is sent. */
    booking: {
      ...booking,
      createdPlatform: os === 'ios' ? CreatedPlatform.Ios : CreatedPlatform.Android,
      appData: { version: appVersion, platform: os },
    },
    /** Keeps the unfinished checkout on the server, for the next time. */
    saveIntent: () => {
      const save = async () => {
        const sessionUuid = (await store.getItem(UUID)) ?? '';
        // The typed code replaces the sent one, which is empty once a code was refused. The
        // session id falls back to an empty string when none is stored.
        await updateIntent({ variables: { ...booking, discountCode: promoCode.text, sessionUuid } });
      };
      void handled(save());
    },
  };
};

export type Checkout = ReturnType<typeof useCheckout>;
