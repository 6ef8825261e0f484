import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { DrawerParams } from '@/app/routes';
import { useGetUser, useUpdateUser } from '@/data/operations/currentUser';

/** Takes a host to the other mode at once. The server hears of it afterwards, for the next start of the app. */
export const useSwitchMode = () => {
  const navigation = useNavigation<StackNavigationProp<DrawerParams>>();
  const { user } = useGetUser();
  const { updateUser } = useUpdateUser();

  return (hostMode: boolean) => {
    if (!user) return;
    if (hostMode) navigation.navigate('Host', { screen: 'HostTabs', params: { screen: 'Home' } });
    else navigation.navigate('Guest', { screen: 'GuestTabs', params: { screen: 'Explore' } });
    void updateUser({
      variables: { id: user.id, hostMode },
      optimisticResponse: { updateUser: { ...user, hostMode } },
    });
  };
};
