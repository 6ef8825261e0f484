/*
 * Bundles the navigation behind the profile's buttons: reporting an owner, opening their profile
 * and starting a chat. The memo depends on the navigation object alone, so the functions change
 * only if that does.
 */
import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useMemo } from 'react';
import type { GuestParams } from '@/app/routes/guest';
import type { AppNavBarParams } from '@/app/routes/root';
import { With } from '@/data/schema/enumerations';
import type { OwnerActions } from './OwnerSection';

/** What one can do about a dog's owner. Always the same functions, so that no profile is drawn anew. */
export const useOwnerActions = () => {
  const navigation = useNavigation<StackNavigationProp<GuestParams & AppNavBarParams>>();
  return useMemo(() => {
    const actions: OwnerActions = {
      // The report opens as a screen nested in Modals, and its success callback goes back on the
      // navigation object of the page that opened it.
      reportUser: (user) =>
        navigation.navigate('Modals', {
          screen: 'Report',
          params: { type: 'user', user, onSuccess: () => navigation.goBack() },
        }),
      // push adds a new page even if a user's profile is already on the stack.
      openUserProfile: (user) => navigation.push('UserProfile', { user }),
    };
    const openChat = (ownerId: string | undefined) =>
      navigation.navigate('SingleChat', {
        chat_member_id: ownerId,
        opened_from: 'Playmates',
        chatType: With.User,
      });
    return { ...actions, openChat };
  }, [navigation]);
};
