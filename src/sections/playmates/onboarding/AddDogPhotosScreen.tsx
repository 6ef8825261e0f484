/*
 * Shows a dog's photos and lets the user go on to the rules once there is at least one. The photos
 * are read from the loaded dog and not kept in local state, while adding and managing them goes
 * through `useDogUploads`. Pressing Next without a photo doesn't navigate but sets a mark that
 * brings up the error.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { PlaymatesOnboardingParams } from '@/app/routes/playmates';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { handled } from '@/data/client/handled';
import { useGetUser } from '@/data/operations/people/currentUser';
import { useGetDog } from '@/data/operations/dogs/dogs';
import { Palette } from '@/palette';
import { DogPhotos } from '@/sections/dogs/photos/DogPhotos';
import { useDogUploads } from '@/sections/dogs/useDogUploads';
import { FooterButton } from '@/ui/buttons/FooterButton';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { Loader } from '@/ui/feedback/Loader';
import { FieldStatusText } from '@/ui/fields/FieldStatusText';
import { RegularP, SemiBoldM2 } from '@/ui/text/variants';

/** Without a photo a dog doesn't come into the others' decks. */
export const AddDogPhotosScreen = ({
  route,
  navigation,
}: GuestScreenProps<'AddDogPhotos', PlaymatesOnboardingParams>) => {
  const { user } = useGetUser();
  // The id from the route comes first. Without it the user's first dog is taken, and that id is
  // undefined until the user has loaded.
  const { dog, loading, refetch } = useGetDog(route.params?.dogId ?? user?.dogs?.[0]?.id);
  const [isMissed, setIsMissed] = useState(false);
  // Once the mark is cleared, removing the last photo doesn't bring the error back until Next is
  // pressed again.
  const { addPhoto, managePhotos, uploading, changing } = useDogUploads(dog?.id, () => setIsMissed(false));
  const photos = dog?.photos ?? [];

  // The early returns stand below all hooks, since React needs the same hooks at each render.
  // Loading is checked first, or the failure would show while the dog is still on its way.
  if (loading) return <Loader />;
  if (!dog) {
    return <LoadFailure text="Your dog couldn’t be loaded." onRetryPress={() => void handled(refetch())} />;
  }
  // The error needs both the mark and an empty list, so a photo that arrives hides it in any case.
  // The modal gets `managePhotos` as its `onDonePress`, so the changes made there run through this
  // screen's hook and show as loading here.
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <SemiBoldM2 role="heading">Show off your dog</SemiBoldM2>
        <RegularP margin={{ top: 8, bottom: 24 }}>
          Add photos to make a great first impression and let their personality shine.
        </RegularP>
        <DogPhotos
          photos={photos}
          addPhoto={addPhoto}
          loading={uploading || changing}
          managePhotos={() =>
            navigation.navigate('Modals', {
              screen: 'ManagePhotos',
              params: { dog, onDonePress: managePhotos },
            })
          }
        />
        {isMissed && !photos.length && <FieldStatusText text="Photo is required" status="error" />}
      </ScrollView>
      <FooterButton
        title="Next"
        loading={uploading || changing}
        onPress={() => (photos.length ? navigation.navigate('PlaymatesRules') : setIsMissed(true))}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  content: { paddingVertical: 24, paddingHorizontal: 16 },
});
