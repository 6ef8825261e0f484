/*
 * Pairs rules about a spot with what is shown and what is tracked when they hold. Both lists use
 * the same five rules, each in an order of its own, so a new rule needs an entry in each. The
 * entries only describe: whoever reads a list calls holds with a spot and, for a warning, then
 * title with the same spot.
 */
import type { ReactNode } from 'react';
import { TrackEvent } from '@/data/analytics/events';
import { roundRating } from '@/data/rules/formats';
import {
  isLowActivity,
  isLowRating,
  isShortInPhotos,
  isUncleanSpot,
  isUnsecureFence,
} from '@/data/rules/spots/safety';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';

/**
 * Taken from one rule but given to all five, so each of the others must accept this shape too.
 */
type SafetySigns = Parameters<typeof isLowRating>[0];

interface SafetyWarning {
  holds: (spot: SafetySigns) => boolean;
  /**
   * A ready element, created once when the module loads and shared by every use of the warning.
   */
  icon: ReactNode;
  /**
   * A function because the low rating warning quotes the spot's own figure; the other titles
   * ignore the spot.
   */
  title: (spot: SafetySigns) => string;
  text: string;
}

/** What a guest reads before the first booking of a spot, in this order. */
export const SAFETY_WARNINGS: SafetyWarning[] = [
  {
    holds: isUncleanSpot,
    icon: <Icons.PooIcon size={24} />,
    title: () => 'Guests have reported cleanliness issues',
    text: 'We recommend confirming that the spot is ready for visits before booking.',
  },
  {
    holds: isUnsecureFence,
    icon: <Icons.PartiallyFenceIcon size={24} />,
    title: () => 'Guests have reported the fencing may not be secure',
    text: 'We recommend looking over the spot details to make sure it works for you and your dog before booking.',
  },
  {
    holds: isShortInPhotos,
    icon: <Icons.PhotoIcon size={24} color={Palette.deepGray} />,
    title: () => "This host hasn't added many photos",
    text: 'We recommend messaging the host to ask them to add more photos so you can know more before booking.',
  },
  {
    holds: isLowActivity,
    icon: <Icons.InfoCircleIcon size={24} color={Palette.deepGray} />,
    title: () => "This spot hasn't had a visit in a while",
    text: 'We recommend messaging the host to confirm availability before booking.',
  },
  {
    holds: isLowRating,
    icon: <Icons.StarAttentionIcon size={24} color={Palette.deepGray} />,
    // A missing rating is passed to roundRating as 0.
    title: ({ rating }) => `This spot has a low rating (${roundRating(rating ?? 0)})`,
    text: 'We recommend looking over the spot details to make sure it works for you and your dog before booking.',
  },
];

/** The events of the warnings, in the order sent. */
export const SAFETY_EVENTS: [holds: (spot: SafetySigns) => boolean, event: string][] = [
  [isLowActivity, TrackEvent.WarningInactive],
  [isLowRating, TrackEvent.WarningRating],
  [isUnsecureFence, TrackEvent.WarningFencing],
  [isUncleanSpot, TrackEvent.WarningClean],
  [isShortInPhotos, TrackEvent.WarningPhotos],
];
