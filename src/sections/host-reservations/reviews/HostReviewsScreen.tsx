import type { HostScreenProps } from '@/app/routes/screenProps';
import { GuestsReviews, useGuestsReviews } from './GuestsReviews';

/** The reviews of the host's spots alone; they count as seen as soon as they are there. */
export const HostReviewsScreen = ({ route }: HostScreenProps<'HostReviews'>) => (
  <GuestsReviews received={useGuestsReviews(route.params, 0)} />
);
