/*
 * Puts a dog's profile between a header with its name and a button that opens a chat with its
 * owner. The dog comes whole from the route's params, so nothing is loaded here.
 */
import { StyleSheet, View } from 'react-native';
import type { PlaymatesParams } from '@/app/routes/playmates';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { Palette } from '@/palette';
import { FooterButton } from '@/ui/buttons/FooterButton';
import { DogProfileInfo } from './DogProfileInfo';
import { ProfileHeader } from './ProfileHeader';
import { useOwnerActions } from './useOwnerActions';

/** The dog of a match. */
export const DogProfileScreen = ({ route }: GuestScreenProps<'DogProfile', PlaymatesParams>) => {
  const { dog } = route.params;
  // The chat belongs to the footer button; the other two actions go down to the profile, whose
  // memo holds because the hook keeps the functions the same.
  const { openChat, ...actions } = useOwnerActions();
  return (
    <View style={styles.screen}>
      <ProfileHeader title={dog.name} />
      <DogProfileInfo dog={dog} {...actions} />
      <FooterButton title="Send a message" onPress={() => openChat(dog.owner?.id)} />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
});
