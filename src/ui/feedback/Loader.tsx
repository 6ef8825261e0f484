import { StyleSheet, View } from 'react-native';
import { Spinner } from './Spinner';

/** Stands in the place of content that is still to come. */
export const Loader = () => (
  <View style={styles.box}>
    <Spinner />
  </View>
);

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center', marginTop: 24 },
});
