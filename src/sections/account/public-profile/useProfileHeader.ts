import { useEffect } from 'react';
import type { GuestScreenProps } from '@/app/routes';

/** The person's name, and for a blocked one a way back past the screens that may have shown them. */
export const useProfileHeader = (
  { route: { key }, navigation }: GuestScreenProps<'UserProfile'>,
  pageTitle: string | null | undefined,
  isBlocked: boolean,
) =>
  useEffect(() => {
    const leaveAll = () => (navigation.getState().index > 0 ? navigation.popToTop() : navigation.goBack());
    const tell = () => {
      // The name may arrive when the person has left.
      if (!navigation.getState().routes.some((route) => route.key === key)) return;
      navigation.setParams({
        ...(pageTitle && { pageTitle }),
        manualBack: isBlocked,
        onBackHandler: isBlocked ? leaveAll : undefined,
      });
    };
    // Opened by a link, the navigators settle after the first effects and lose what is set in them.
    const afterSettling = setTimeout(tell);
    return () => clearTimeout(afterSettling);
  }, [key, navigation, pageTitle, isBlocked]);
