/*
 * Feeds the image components with a real spot and the signed-in user, both fetched through the
 * app's data hooks, next to samples that have no picture. The page has no state of its own and
 * shows nothing until both records are there.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useGetUser } from '@/data/operations/people/currentUser';
import { useGetSpot } from '@/data/operations/spots/spots';
import { DogImage } from '@/ui/images/DogImage';
import { LoadableImage } from '@/ui/images/LoadableImage';
import { LoadablePlaceholderImage } from '@/ui/images/LoadablePlaceholderImage';
import { Logo } from '@/ui/images/Logo';
import { PhotoTile } from '@/ui/images/PhotoTile';
import { SmallLogo } from '@/ui/images/SmallLogo';
import { SpotImage } from '@/ui/images/SpotImage';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { Row } from '@/ui/layout/Row';
import { BoldP } from '@/ui/text/variants';

/** Pictures of the local server's records; somebody has to be signed in. */
export const Page = () => {
  // The id is fixed, so the server in use has to have a spot 101.
  const { spot } = useGetSpot('101');
  const { user } = useGetUser();
  // Stands after both hooks, because React needs the same hooks called in the same order at each
  // render. Past this line spot and user are known to exist, so only their optional fields still
  // need care.
  if (!spot || !user) return null;
  // A user without dogs gives DogImage undefined instead of an error, and a spot without a
  // thumbnail gives LoadableImage an empty string, since url is passed as text.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <BoldP>UserAvatar: photo, none, small, pressable</BoldP>
      <Row style={styles.row}>
        <UserAvatar url={user.avatar} />
        <UserAvatar />
        <UserAvatar url={user.avatar} size={32} />
        <UserAvatar url={user.avatar} size={64} onPress={() => undefined} />
      </Row>
      <BoldP>DogImage, SpotImage, without a picture, still loading</BoldP>
      <Row style={styles.row}>
        <DogImage dog={user.dogs?.[0]} style={styles.small} />
        <SpotImage spot={spot} style={styles.small} />
        <LoadablePlaceholderImage style={styles.small} />
        <LoadablePlaceholderImage uri="http://10.255.255.1/slow.jpg" style={styles.small} />
      </Row>
      <BoldP>LoadableImage with both shades</BoldP>
      <View style={styles.large}>
        <LoadableImage
          url={spot.thumbPhoto ?? ''}
          style={styles.large}
          showGradientHeader
          showGradientBottom
        />
      </View>
      <BoldP>SmallLogo, Logo</BoldP>
      <Row style={styles.row}>
        <SmallLogo size={28} />
        <SmallLogo />
      </Row>
      <Logo />
      <BoldP>PhotoTile</BoldP>
      <PhotoTile spot={spot} onPress={() => console.log('tile pressed')} />
    </ScrollView>
  );
};

/**
 * The large style is used twice, on the frame and on the image in it; the image's width of 100% is
 * that of the frame.
 */
const styles = StyleSheet.create({
  page: { gap: 12, padding: 16 },
  row: { gap: 12 },
  small: { width: 72, height: 72, borderRadius: 8 },
  large: { width: '100%', height: 200, borderRadius: 8 },
});
