/*
 * Joins the sign-up's state and the page's links to the view, and shows a loader until the test
 * groups are known.
 */
import type { GuestRoamcardParams } from '@/app/routes/membership';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { Loader } from '@/ui/feedback/Loader';
import { useMembershipLinks } from '../useMembershipLinks';
import { RoamcardStartNonMonetaryView } from './RoamcardStartNonMonetaryView';
import { useSignUp } from './useSignUp';

/** Where a guest becomes a member. */
export const RoamcardStartScreen = ({
  route,
  navigation,
}: GuestScreenProps<'RoamcardStart', GuestRoamcardParams>) => {
  const signUp = useSignUp(route.params ?? {}, navigation);
  const links = useMembershipLinks({ createdFrom: 'roamcard_signup_screen' });
  // Texts and layout depend on the test groups, so drawing the page earlier could show one form
  // and then switch to another.
  if (signUp.loadingTests) return <Loader />;
  return <RoamcardStartNonMonetaryView signUp={signUp} links={links} />;
};
