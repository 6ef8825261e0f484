/*
 * Opens the photo sheet with sample records and prints what it hands back. It goes through the
 * app's navigationRef, since the gallery renders its pages in an independent tree, from which the
 * Modals route is out of reach.
 */
import { CommonActions } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useGetSpot } from '@/data/operations/spots/spots';
import { navigationRef } from '@/flows/navigation/navigationRef';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { RegularP } from '@/ui/text/variants';

/** The sheet that orders and removes photos, for a spot and for a dog. */
export const Page = () => {
  const { spot } = useGetSpot('101');
  const [result, setResult] = useState('');
  // Undefined until the spot has loaded. The dog sample borrows the same photos.
  const photos = spot?.spotPhotos?.map(({ id, image, caption }) => ({ id, image, caption }));
  const open = (record: object) =>
    navigationRef.dispatch(
      CommonActions.navigate('Modals', {
        screen: 'ManagePhotos',
        params: {
          ...record,
          // Prints the ids in their new order, with a minus before removed ones: 7 kept and 4
          // destroyed gives "7 -4".
          onDonePress: (list: { id: string; _destroy?: boolean }[]) =>
            setResult(list.map(({ id, _destroy }) => (_destroy ? `-${id}` : id)).join(' ')),
        },
      }),
    );
  return (
    <View style={styles.page}>
      <SecondaryButton title="Of a spot" onPress={() => open({ spot: { id: '101', photos } })} />
      <SecondaryButton title="Of a dog" onPress={() => open({ dog: { id: '1', photos } })} />
      <RegularP>{result}</RegularP>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { gap: 16, padding: 16 },
});
