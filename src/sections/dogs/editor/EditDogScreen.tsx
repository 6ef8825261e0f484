/*
 * Loads the dog named by the route and chooses between the editor, a loader and a failure with a
 * retry.
 */
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { useGetDog } from '@/data/operations/dogs/dogs';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { Loader } from '@/ui/feedback/Loader';
import { DogEditor } from './DogEditor';

/** Waits for the dog: saved half-known, its profile would be wiped. */
export const EditDogScreen = ({ route, navigation }: GuestScreenProps<'EditDog'>) => {
  const { dog, loading, refetch } = useGetDog(route.params.dogsId);
  // Tested before loading, so a dog that is at hand during a refetch keeps the editor mounted,
  // with its unsaved form.
  if (dog) return <DogEditor dog={dog} navigation={navigation} />;
  if (loading) return <Loader />;
  return <LoadFailure text="Your dog couldn’t be loaded." onRetryPress={refetch} />;
};
