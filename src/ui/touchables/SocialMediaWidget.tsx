/*
 * Draws a card with a picture, a button for TikTok and a row of logos for the other pages. A press
 * on the card and one on its button run the same handler, while each logo runs the handler that
 * stands beside it in `otherPages`. The TikTok, Instagram and YouTube addresses come from the
 * configuration and go to `openOutside`; Facebook has a way of its own.
 */
import { Image, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { crashlyticsError } from '@/data/analytics/crashReports';
import { socialPages } from '@/data/client/environmentConfig';
import { openFacebookPage } from '@/data/device/facebookPage';
import { openOutside } from '@/data/device/openOutside';
import { Palette } from '@/palette';
import { os } from '@/platform/os';
import { Row } from '../layout/Row';
import { shadowStyle } from '../styles/shadows';
import { MediumM2, MediumP, MediumS2 } from '../text/variants';

/**
 * Binds the address and gives a handler that takes no arguments, so the press event doesn't reach
 * `openOutside`. It is called while the module loads, so the addresses are those `socialPages`
 * holds at that moment.
 */
const opener = (address: string) => () => {
  openOutside(address);
};

const openTikTok = opener(socialPages.tiktok);

/**
 * A press handler's promise is awaited by nobody, so a failure has to be caught here; it goes to
 * the crash reports instead of becoming an unhandled rejection.
 */
const openFacebook = () => {
  openFacebookPage().catch(crashlyticsError);
};

/**
 * The logos stand in this order. A name is both the React key and the label that screen readers
 * speak, so it has to be unique and readable.
 */
const otherPages = [
  {
    name: 'Instagram',
    logo: require('../../../assets/social-media/instagram.png'),
    onPress: opener(socialPages.instagram),
  },
  { name: 'Facebook', logo: require('../../../assets/social-media/facebook.png'), onPress: openFacebook },
  {
    name: 'YouTube',
    logo: require('../../../assets/social-media/youtube.png'),
    onPress: opener(socialPages.youtube),
  },
];

/** Leads to Fennock's pages on social media. */
export const SocialMediaWidget = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  // Screen readers and the keyboard skip the card, which does what its first button does.
  <TouchableOpacity accessible={false} focusable={false} onPress={openTikTok} style={[styles.card, style]}>
    <Image source={require('../../../assets/social-media/card.png')} style={styles.picture} />
    <View style={styles.body}>
      <MediumM2 align="center">Find Fennock on TikTok!</MediumM2>
      <Row self="stretch" content="center" onPress={openTikTok} style={styles.follow}>
        <Image source={require('../../../assets/social-media/tiktok.png')} style={styles.followLogo} />
        <MediumP color="white">Follow @fennock</MediumP>
      </Row>
      <MediumS2 align="center" color="deepGray">
        Also find us on
      </MediumS2>
      <Row self="center" margin={{ top: 16 }}>
        {otherPages.map(({ name, logo, onPress }) => (
          <TouchableOpacity key={name} accessibilityRole="link" aria-label={name} onPress={onPress}>
            <Image source={logo} style={styles.logo} />
          </TouchableOpacity>
        ))}
      </Row>
    </View>
  </TouchableOpacity>
);

/**
 * The card doesn't clip its children, so the picture repeats the card's radius of 12 at its upper
 * corners. `followLogo` is placed absolutely and takes no room beside the words of the button.
 */
const styles = StyleSheet.create({
  card: {
    borderRadius: 12,
    backgroundColor: Palette.white,
    ...(os === 'android' ? { borderWidth: 1, borderColor: Palette.lightGray } : shadowStyle),
  },
  picture: { width: '100%', height: 152, borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  body: { padding: 24, alignItems: 'center' },
  follow: { height: 48, marginTop: 16, marginBottom: 24, borderRadius: 6, backgroundColor: '#010101' },
  followLogo: { position: 'absolute', left: 16, width: 24, height: 24 },
  logo: { width: 40, height: 40, marginHorizontal: 8 },
});
