/*
 * Fills `NoAuthTab` with the title and the origin of the visits tab, and hands on the navigation.
 */
import { CreatedFrom } from '@/data/schema/createdFrom';
import type { Navigation } from '@/flows/navigation/types';
import { NoAuthTab } from '@/sections/auth/NoAuthTab';

export const NoAuthVisitsScreen = ({ navigation }: { navigation: Navigation }) => (
  <NoAuthTab title="Visits" createdFrom={CreatedFrom.AppVisit} navigation={navigation} />
);
