/*
 * Edits a local copy of the photos and gives it back only on "Done"; closing by the header just
 * goes back and drops the changes. Removing a photo marks it with `_destroy` instead of taking it
 * out, so the full list in `photos` is what is changed and returned, while the grid shows only the
 * kept ones.
 */
import { useState } from 'react';
import { StatusBar, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ModalParams } from '@/app/routes/modals';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { SortableGrid } from '@/ui/sortable/SortableGrid';
import { RegularP, SemiBoldP } from '@/ui/text/variants';
import { BasicScreenModalHeader } from '../modal-screens/BasicScreenModalHeader';
import { keptPhotos, managedPhotos, MIN_PHOTOS, withChange, withOrder } from './photoList';
import { RequiredPhotosAlert } from './RequiredPhotosAlert';
import { Tile } from './Tile';

/** Orders, removes and captions the photos of a spot or a dog. "Done" hands the whole list to who opened it. */
export const ManagePhotosModal = ({ route, navigation }: GuestScreenProps<'ManagePhotos', ModalParams>) => {
  const { spot, dog, onDonePress } = route.params;
  const { top } = useSafeAreaInsets();
  // Built once, on the first render, so later changes to the route's parameters don't overwrite
  // what the user has edited.
  const [photos, setPhotos] = useState(() => managedPhotos(spot ?? dog));
  const [isRefused, setIsRefused] = useState(false);
  // Derived on each render and never stored. The grid sorts this shorter list, so `withOrder` has
  // to fit its order back into the full one.
  const kept = keptPhotos(photos);

  const remove = (id: string) => {
    // The minimum holds for spots only; a dog may end up with none. With a minimum of 4, a spot
    // with five photos can lose one, and the next attempt opens the alert and leaves the list
    // alone.
    if (spot && kept.length <= MIN_PHOTOS) setIsRefused(true);
    else setPhotos(withChange(photos, id, { _destroy: true }));
  };
  const finish = () => {
    // Passes on the removed photos too, so that whoever opened the screen can tell which ones to
    // delete.
    onDonePress(photos);
    navigation.goBack();
  };

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <StatusBar barStyle="dark-content" />
      <View style={styles.sheet}>
        <BasicScreenModalHeader
          title="Manage photos"
          closeModal={navigation.goBack}
          rightButton={
            <TouchableOpacity accessibilityRole="button" hitSlop={10} onPress={finish}>
              <SemiBoldP color="primaryGreen500">Done</SemiBoldP>
            </TouchableOpacity>
          }
        />
        <SortableGrid
          items={kept}
          cellHeight={spot ? 200 : 110}
          firstCellHeight={spot ? 260 : 220}
          onSorted={(order) => setPhotos(withOrder(photos, order))}
          header={
            <Row style={styles.hint}>
              <Icons.InfoCircleIcon size={24} color={Palette.deepGray} />
              <RegularP flex={1}>Drag photos to reorder them</RegularP>
            </Row>
          }
          renderItem={(photo, index) => (
            <Tile
              tile={photo}
              index={index}
              onRemove={() => remove(photo.id)}
              onSaveCaption={(caption, { id }) => setPhotos(withChange(photos, id, { caption }))}
              showInput={!!spot}
            />
          )}
        />
      </View>
      <RequiredPhotosAlert present={isRefused} onClose={() => setIsRefused(false)} />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  sheet: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: Palette.white,
  },
  hint: { gap: 12, padding: 16 },
});
