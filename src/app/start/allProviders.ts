/*
 * Lists the providers around the app as data for MultiProvider, which wraps from the last entry
 * outwards so that the first ends up outermost. The order decides what is within reach: a provider
 * can read the context of entries above it, not of those below. Moving one beneath another that
 * uses it would break the latter. An entry is a bare component, or a pair with its properties.
 */
import { Dimensions } from 'react-native';
import { initialWindowMetrics, type Metrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { MessagesProvider } from '@/data/operations/chat/MessagesProvider';
import { UnreadMessagesProvider } from '@/data/operations/chat/UnreadMessagesProvider';
import { TestGroupsProvider } from '@/data/test-groups/TestGroupsProvider';
import { FlashMessageProvider } from '@/flows/flash-messages/FlashMessageProvider';
import { ImagePickerProvider } from '@/flows/image-source/ImagePickerProvider';
import { MultiModalProvider } from '@/flows/named-modals/MultiModalProvider';
import {
  BasePriceProvider,
  CreditsProvider,
  DiscountProvider,
  ExtrasProvider,
  HostPriceProvider,
} from '@/flows/price-sheets/providers';
import { LogoutProvider } from '@/flows/sign-out/LogoutProvider';
import { SignUpProvider } from '@/sections/auth/sign-up/SignUpProvider';
import type { ProviderEntry } from './MultiProvider';

/**
 * Measured once, when this module loads; later rotation or resizing doesn't change it. It only
 * serves as the frame where the native metrics are null.
 */
const { width, height } = Dimensions.get('window');
/** Without these nothing is drawn, nor asked, before the first layout. Browsers know none. */
const initialMetrics: Metrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, width, height },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/** The app-wide providers, the outermost first: each may use those before it. */
export const allProviders: readonly ProviderEntry[] = [
  [SafeAreaProvider, { initialMetrics }],
  MessagesProvider,
  UnreadMessagesProvider,
  BasePriceProvider,
  CreditsProvider,
  DiscountProvider,
  ImagePickerProvider,
  FlashMessageProvider,
  MultiModalProvider,
  ExtrasProvider,
  HostPriceProvider,
  LogoutProvider,
  SignUpProvider,
  TestGroupsProvider,
];
