import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Palette } from '@/palette';
import { WideButton } from '../buttons/WideButton';
import { LoadFailure } from './LoadFailure';

interface LinkFailureProps {
  text: string;
  onRetryPress: () => unknown;
}

/** In the place of a page to which a link leads, as long as nobody knows whether there is such a page. */
export const LinkFailure = (props: LinkFailureProps) => {
  const navigation = useNavigation();
  return (
    <View style={styles.page}>
      <LoadFailure {...props} />
      <WideButton borderless title="Go back" onPress={() => navigation.goBack()} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', padding: 16, backgroundColor: Palette.white },
});
