import { SafeAreaProvider } from 'react-native-safe-area-context';
import { MessagesProvider } from '@/data/operations/MessagesProvider';
import { UnreadMessagesProvider } from '@/data/operations/UnreadMessagesProvider';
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
import { SignUpProvider } from '@/sections/auth/SignUpProvider';
import type { ProviderEntry } from './MultiProvider';

/** The app-wide providers, the outermost first: each may use those before it. */
export const allProviders: readonly ProviderEntry[] = [
  SafeAreaProvider,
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
