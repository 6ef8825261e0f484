/*
 * Welcomes the user to the playmate finder and, on Continue, picks the next page from what the
 * user has already done. Someone who lacks nothing but the membership goes straight to its page;
 * everyone else goes to the onboarding.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PlaymatesParams } from '@/app/routes/playmates';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { useGetUser } from '@/data/operations/people/currentUser';
import { CreatedFrom, CreatedFromMembership } from '@/data/schema/createdFrom';
import { Palette } from '@/palette';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import { RegularP } from '@/ui/text/variants';

/** Where those begin who can't use the deck yet. */
export const PlaymatesStartScreen = ({ navigation }: GuestScreenProps<'PlaymatesStart', PlaymatesParams>) => {
  const { bottom } = useSafeAreaInsets();
  const { user } = useGetUser();

  const goOn = () => {
    // Only the first dog counts. While the user isn't loaded, or has no dog, this is undefined.
    const dog = user?.dogs?.[0];
    // A dog with 2 photos, set playmatesRules and no activeRoamcard pass all three tests. With 0
    // photos the length itself is falsy and ends the chain.
    const lacksMembershipOnly = dog?.photos?.length && user?.playmatesRules && !user.activeRoamcard;
    // The dog's id goes along if there is one; otherwise the onboarding gets undefined.
    if (!lacksMembershipOnly) return navigation.navigate('PlaymatesOnboarding', { dogId: dog?.id });
    navigation.navigate('Roamcard', {
      createdFrom: CreatedFrom.PlaymatesApp,
      source: CreatedFromMembership.PlaymatesApp,
    });
  };

  // The bottom inset is added to the usual 16, so an inset of 34 gives 50 and the button stays
  // clear of the system's bar.
  return (
    <ScrollView
      style={styles.screen}
      contentContainerStyle={[styles.content, { paddingBottom: 16 + bottom }]}
    >
      <View style={styles.picture}>
        <Image
          accessibilityLabel=""
          source={require('../../../../assets/image/playmates-start.png')}
          style={styles.image}
        />
      </View>
      <View style={styles.texts}>
        <Text role="heading" size="m1" family="Bold" align="center">
          Welcome to Fennock Playmate Finder!
        </Text>
        <RegularP align="center" margin={{ top: 8, bottom: 32 }}>
          Find fun local dogs to socialize and play!
        </RegularP>
      </View>
      <View style={styles.button}>
        <Button title="Continue" onPress={goOn} />
      </View>
    </ScrollView>
  );
};

/**
 * The content grows to at least the height of the screen and the texts take up what is spare,
 * which pushes the button to the bottom. On a short screen the page scrolls instead. The picture's
 * height follows its width: 390 wide gives 390 / 1.3 = 300.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  content: { flexGrow: 1 },
  picture: { width: '100%', aspectRatio: 1.3 },
  image: { width: '100%', height: '100%' },
  texts: { flexGrow: 1, alignItems: 'center', paddingTop: 46, paddingHorizontal: 16 },
  button: { paddingHorizontal: 16 },
});
