import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { DrawerParams } from '@/app/routes/root';
import { useGetUser, useUpdateUser } from '@/data/operations/people/currentUser';

/** Takes a host to the other mode at once, also without a network. The server hears of it for the next start. */
export const useSwitchMode = () => {
  const navigation = useNavigation<StackNavigationProp<DrawerParams>>();
  const { user } = useGetUser();
  const { updateUser } = useUpdateUser();

  return (hostMode: boolean) => {
    if (hostMode) navigation.navigate('Host', { screen: 'HostTabs', params: { screen: 'Home' } });
    else navigation.navigate('Guest', { screen: 'GuestTabs', params: { screen: 'Explore' } });
    if (!user) return;
    void updateUser({
      variables: { id: user.id, hostMode },
      optimisticResponse: { updateUser: { ...user, hostMode } },
    });
  };
};
