/*
 * Closes the home screen with two static blocks: a pitch for hosting that leads to a web page, and
 * a short list of ready-made searches. Both blocks are drawn from constants, and the component
 * takes no props, so it finds the navigation by a hook. The picture's height is worked out from
 * the window when the module loads.
 */
import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { Dimensions, StyleSheet, TouchableOpacity, View } from 'react-native';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import type { SearchStackParams } from '@/app/routes/search';
import { Enclosure, PresenceState } from '@/data/schema/enumerations';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import type { SearchFilter } from '@/sections/search/searchFilter';
import { Button } from '@/ui/buttons/Button';
import { Bullet } from '@/ui/marks/Bullet';
import { MediumP, RegularP, SemiBoldM1 } from '@/ui/text/variants';

/**
 * Each text is also the React key of its line, so no two may be the same.
 */
const REASONS_TO_HOST = [
  'Help dogs that need private space',
  'Earn passive income',
  'Supplement and expand pet sitting or training business',
  "It's free to list with no obligation",
  'Safety first - vaccinations required, waiver, $1M Host Protection Insurance',
];

/**
 * The title is the label and the React key, so it has to be unique; the filter goes to
 * ExploreSpots unchanged as its parameter.
 */
const SEARCHES: [title: string, filter: SearchFilter][] = [
  ['Fully fenced spots', { enclosureType: Enclosure.FullyFenced }],
  ['1/2+ acres spots', { minimumSize: 0.5 }],
  ['No other dogs near spots', { dogsPresent: PresenceState.No }],
];

/** The end of the home screen: why to host, and some searches. */
export const CommonHomeComponent = () => {
  const navigation = useNavigation<GuestScreenProps<'Home', SearchStackParams>['navigation']>();
  return (
    <>
      <View style={styles.pitch}>
        <SemiBoldM1 role="heading">Make money with your land or yard</SemiBoldM1>
        <RegularP color="mediumGray">With Fennock you can make money while helping dogs.</RegularP>
        <Image
          accessibilityLabel=""
          source={require('../../../assets/image/make-yard-money.jpg')}
          contentFit="cover"
          style={styles.picture}
        />
        {REASONS_TO_HOST.map((reason) => (
          <RegularP key={reason}>
            <Bullet color="darkGray" />
            {reason}
          </RegularP>
        ))}
        <Button
          title="Learn more about hosting"
          onPress={() => navigation.navigate('RootWebView', { path: 'host' })}
        />
      </View>
      <View style={styles.searches}>
        <SemiBoldM1 role="heading">Explore our:</SemiBoldM1>
        {SEARCHES.map(([title, filter], index) => (
          <TouchableOpacity
            key={title}
            accessibilityRole="link"
            onPress={() => navigation.push('ExploreSpots', { filter })}
            style={[styles.search, index > 0 && styles.further]}
          >
            <MediumP flex={1} color="alertSuccess700">
              {title}
            </MediumP>
            <Icons.ArrowForwardIcon size={14} color={Palette.alertSuccess700} />
          </TouchableOpacity>
        ))}
      </View>
    </>
  );
};

/** Points high on a screen of the height that the design was drawn for, and more on a higher one. */
const pictureHeight = () => {
  // The difference from the drawn height is stretched by the factor. A window of 1015 points gives
  // a `scaled` of 250, so 200 + 50 * 1.7 = 285; one of 812 gives exactly 200.
  const [height, designed, factor] = [200, 812, 1.7];
  const scaled = height * (Dimensions.get('window').height / designed);
  // Half the height is the floor, as the factor also speeds up the shrinking: a window of 406
  // points gives 200 - 100 * 1.7 = 30, which is raised to 100.
  return Math.max(height / 2, height + (scaled - height) * factor);
};

/**
 * `pictureHeight()` runs once, while the module loads, so it must be defined above, and the
 * picture keeps its height when the window changes later.
 */
const styles = StyleSheet.create({
  pitch: { gap: 16, paddingHorizontal: 16, paddingVertical: 32 },
  picture: { width: '100%', height: pictureHeight(), borderRadius: 8 },
  searches: {
    marginBottom: 32,
    paddingHorizontal: 16,
    paddingVertical: 24,
    backgroundColor: 'rgba(60, 167, 58, 0.05)',
  },
  search: { flexDirection: 'row', alignItems: 'center', minHeight: 56 },
  further: { borderTopWidth: 1, borderTopColor: Palette.fogGray },
});
