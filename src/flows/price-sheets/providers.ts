/*
 * Pairs each price sheet with a provider to mount and a hook that returns its opener.
 */
import { BasePriceModal } from './BasePriceModal';
import { CreditsModal } from './CreditsModal';
import { createSheetProvider } from './createSheetProvider';
import { DiscountModal } from './DiscountModal';
import { ExtrasModal } from './ExtrasModal';
import { HostPriceModal } from './HostPriceModal';

/**
 * Each call makes a context of its own, so a hook reaches only the provider from the same pair.
 * Without that provider above it, the opener does nothing.
 */
export const [BasePriceProvider, useBasePriceModal] = createSheetProvider(BasePriceModal);
export const [CreditsProvider, useCreditsModal] = createSheetProvider(CreditsModal);
export const [DiscountProvider, useDiscountModal] = createSheetProvider(DiscountModal);
export const [ExtrasProvider, useExtrasModal] = createSheetProvider(ExtrasModal);
export const [HostPriceProvider, useHostReservationPriceModal] = createSheetProvider(HostPriceModal);
