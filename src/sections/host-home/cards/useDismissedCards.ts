import { useState } from 'react';
import { FastStore } from '@/data/client/fastStore';
import {
  CALENDAR_BANNER,
  JOIN_FACEBOOK_BANNER,
  PREFERENCES_BANNER,
  RISING_SPOT_BANNER,
  TOP_SPOT_BANNER,
} from '@/data/client/storageKeys';
import { useWaitAfter } from '@/flows/navigation/useWaitAfter';
import type { CardName } from './cardsToShow';

const KEYS = {
  preferences: PREFERENCES_BANNER,
  calendar: CALENDAR_BANNER,
  facebook: JOIN_FACEBOOK_BANNER,
  'top-spot': TOP_SPOT_BANNER,
  'rising-spot': RISING_SPOT_BANNER,
} satisfies Partial<Record<CardName, string>>;

type Dismissible = keyof typeof KEYS;

/** The cards that the host has sent away on this device, for good. */
export const useDismissedCards = () => {
  const [dismissed, setDismissed] = useState<readonly CardName[]>(() =>
    (Object.keys(KEYS) as Dismissible[]).filter((card) => FastStore.getBoolean(KEYS[card])),
  );
  const dismiss = (card: Dismissible) => {
    FastStore.setBoolean(KEYS[card], true);
    setDismissed((others) => [...others, card]);
  };
  // The next card takes the place of the one that goes.
  useWaitAfter(dismissed);
  return { dismissed, dismiss };
};
