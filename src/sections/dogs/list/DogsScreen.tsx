/*
 * Lists the user's dogs and lets a new one be added by name. The header's add button and the
 * button of the empty list open the same sheet, whose state is held here. Submitting goes through
 * `run`, which also gives the busy flag that the sheet shows. Pressing a dog opens its editor with
 * the dog's id and the user already read.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { useGetUser } from '@/data/operations/people/currentUser';
import { useHeaderParams } from '@/flows/headers/useHeaderParams';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Button } from '@/ui/buttons/Button';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { Loader } from '@/ui/feedback/Loader';
import { RegularP } from '@/ui/text/variants';
import { useAddDog } from '../useAddDog';
import { AddDogModal } from './AddDogModal';
import { DogItem } from './DogItem';

/** The dogs of the signed-in guest. */
export const DogsScreen = ({ navigation }: GuestScreenProps<'MyDogs'>) => {
  const { bottom } = useSafeAreaInsets();
  const { user, loading, refetch } = useGetUser();
  const addDog = useAddDog();
  const { busy, run } = useOneAtATime();
  const [isAdding, setIsAdding] = useState(false);
  // Held by the screen and not by the sheet, so a name typed but not saved is still there when the
  // sheet is opened again.
  const [name, setName] = useState('');
  const [showError, setShowError] = useState(false);
  const dogs = user?.dogs ?? [];

  // Called above the early returns, because hooks must run in the same order at each render. The
  // add button is therefore also set while the dogs are loading.
  useHeaderParams({ pageTitle: 'My dogs', onAddPress: () => setIsAdding(true) });

  // Clears the error, so that the sheet doesn't reopen with a complaint, but leaves the name
  // alone.
  const closeSheet = () => {
    setIsAdding(false);
    setShowError(false);
  };
  const onCreateDog = () => {
    // An empty name ends here: the field is marked and no request is sent.
    if (!name) return setShowError(true);
    void run(async () => {
      // If this throws, the two lines below are skipped: the sheet stays open with the name in it,
      // ready for another try.
      await addDog(name);
      setName('');
      closeSheet();
    });
  };

  // Comes before the check for a missing user, as otherwise a first load, with no user yet, would
  // show up as a failure.
  if (loading) return <Loader />;
  // No answer must not look like no dogs.
  if (!user) {
    return <LoadFailure text="Your dogs couldn’t be loaded." onRetryPress={refetch} />;
  }
  return (
    <>
      <ScrollView
        style={styles.screen}
        contentContainerStyle={[styles.content, { paddingBottom: 24 + bottom }]}
      >
        {dogs.map(({ id }) => (
          <DogItem
            key={id}
            dogsId={id}
            onItemPress={() => navigation.navigate('EditDog', { dogsId: id, user })}
          />
        ))}
        {!dogs.length && (
          <View style={styles.empty}>
            <Icons.DogsHouseIcon />
            <RegularP align="center">
              You haven’t added any dogs yet. Adding your dogs’ information helps us improve your experience.
            </RegularP>
            <Button title="Add dog" onPress={() => setIsAdding(true)} />
          </View>
        )}
      </ScrollView>
      <AddDogModal
        present={isAdding}
        onClose={closeSheet}
        dogsName={name}
        setDogsName={setName}
        showError={showError}
        onSubmit={onCreateDog}
        loading={busy}
      />
    </>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  content: { flexGrow: 1, paddingHorizontal: 16 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
});
