/*
 * Shows the shared signed-out tab under the playmates title, marked with where the guest came
 * from.
 */
import { CreatedFrom } from '@/data/schema/createdFrom';
import type { Navigation } from '@/flows/navigation/types';
import { NoAuthTab } from '@/sections/auth/NoAuthTab';

export const NoAuthPlaymatesScreen = ({ navigation }: { navigation: Navigation }) => (
  <NoAuthTab title="Playmate Finder" createdFrom={CreatedFrom.PlaymatesApp} navigation={navigation} />
);
