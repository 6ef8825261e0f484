/*
 * Draws one pressable row with the picture, name and breeds of a dog. The row first makes do with
 * the entry in the user's list, and asks for the whole dog as soon as it is mounted. When that
 * answer arrives, the same row is drawn again from it.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { handled } from '@/data/client/handled';
import { useGetUser } from '@/data/operations/people/currentUser';
import { useGetDog } from '@/data/operations/dogs/dogs';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { Row } from '@/ui/layout/Row';
import { RegularS2, SemiBoldP } from '@/ui/text/variants';
import { breedsLine } from './breedsLine';

interface DogItemProps {
  dogsId: string;
  onItemPress: () => void;
}

/** One of the user's dogs. It reads the whole dog, so that the editor opens filled in. */
export const DogItem = ({ dogsId, onItemPress }: DogItemProps) => {
  const { user } = useGetUser();
  // The default applies while `dog` is undefined: the entry with the same id in the user's list
  // stands in, so the row need not be blank during the read.
  const { dog = user?.dogs?.find(({ id }) => id === dogsId), refetch } = useGetDog(dogsId);
  // Runs after mounting, and again if `refetch` becomes another function. Nothing waits for the
  // result.
  useEffect(() => {
    void handled(refetch());
  }, [refetch]);
  const photo = dog?.photos?.[0]?.image;

  return (
    <Row self="stretch" onPress={onItemPress} style={styles.row}>
      {photo ? (
        <UserAvatar size={PICTURE} url={photo} />
      ) : (
        <View style={styles.placeholder}>
          <Icons.DogsPadIcon size={24} />
        </View>
      )}
      <View style={styles.texts}>
        <SemiBoldP>{dog?.name}</SemiBoldP>
        <RegularS2 numberOfLines={2}>{breedsLine(dog?.breeds)}</RegularS2>
      </View>
      <Icons.ChevronRightIcon color={Palette.deepGray} />
    </Row>
  );
};

/**
 * Shared by the photo and its placeholder, so a row keeps its height when a photo appears. Half of
 * it, 48, makes the placeholder round.
 */
const PICTURE = 96;

const styles = StyleSheet.create({
  row: { gap: 16, marginVertical: 24 },
  placeholder: {
    alignItems: 'center',
    justifyContent: 'center',
    width: PICTURE,
    height: PICTURE,
    borderRadius: PICTURE / 2,
    backgroundColor: Palette.showWhite,
  },
  texts: { flex: 1, gap: 4 },
});
