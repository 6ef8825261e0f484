import { Text, View } from 'react-native';
import { useGetUser } from '@/data/operations/currentUser';

export const StartScreen = () => {
  const { user, loading, error } = useGetUser();
  return (
    <View>
      <Text>
        {loading ? 'Loading' : error ? error.message : user ? user.nameAndInitial : 'Nobody is signed in'}
      </Text>
    </View>
  );
};
