/*
 * Lists the extras from the route's params in the order given, as bordered items on a scrolling
 * page. Nothing is fetched or sorted here, and an empty list leaves the page blank.
 */
import { ScrollView, StyleSheet } from 'react-native';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { Palette } from '@/palette';
import { ExtraListItem } from '@/sections/booking/ExtraListItem';

/** Everything that a spot offers for more credits. */
export const AllExtrasScreen = ({ route }: GuestScreenProps<'Extras'>) => (
  <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
    {route.params.extras.map((extra) => (
      <ExtraListItem key={extra.id} item={extra} showBorder />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  content: { padding: 16 },
});
