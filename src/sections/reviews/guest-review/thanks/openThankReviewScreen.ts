import type { GuestReviewParams, GuestScreenProps } from '@/app/routes';
import { replaceCurrentScreenTo } from '@/flows/navigation/stacks';
import { thankfulReviewScreen } from '../reviewState';

/** Puts the thanks in the place of the wizard, to which nothing leads back. */
export const openThankReviewScreen = (
  navigation: GuestScreenProps<'Review', GuestReviewParams>['navigation'],
  params: NonNullable<GuestReviewParams['ShareReview']>,
) => {
  // Whoever has left the wizard by now isn't called back.
  if (!navigation.isFocused()) return;
  const { reservation, review } = params;
  replaceCurrentScreenTo(navigation, { name: thankfulReviewScreen(review.stars, reservation.spot), params });
};
