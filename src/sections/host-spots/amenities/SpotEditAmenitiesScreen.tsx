/*
 * Shows a row for each known amenity category with the number of amenities the spot has in it, and
 * opens EditAmenity when one is pressed. Two queries feed the rows, the catalogue and the spot's
 * own lists, and both have to be there first. Until then rows() gives a loader or, after an error,
 * a retry. The title and the strip with ideas don't wait for either.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { HostScreenProps } from '@/app/routes/screenProps';
import type { SpotEditParams } from '@/app/routes/spotEdit';
import { crashlyticsError, crashlyticsLog } from '@/data/analytics/crashReports';
import { AMENITIES_GUIDE_URL } from '@/data/client/externalPages';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { links } from '@/platform/links';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { ItemDescription } from '@/ui/rows/ItemDescription';
import { textUnderline } from '@/ui/styles/shadows';
import { PageTitle } from '@/ui/text/PageTitle';
import { MediumP, RegularP } from '@/ui/text/variants';
import { CATEGORY_MAPPING } from './categories';
import { useGetAmenities, useSpotsAmenities } from './documents';

/** What a spot offers, by category. */
export const SpotEditAmenitiesScreen = ({
  route,
  navigation,
}: HostScreenProps<'SpotAmenities', SpotEditParams>) => {
  const { id } = route.params.spot;
  // The strip at the bottom lies outside the scroll view, so it adds the inset to its own padding:
  // an inset of 34 makes 50.
  const { bottom } = useSafeAreaInsets();
  const catalogue = useGetAmenities();
  const own = useSpotsAmenities(id);
  // Runs again only for another id, so renders while the queries load add nothing to the log.
  useEffect(() => crashlyticsLog(`SpotEdit, amenities, id:${id}`), [id]);

  const rows = () => {
    const { spot } = own;
    // Without the spot's own lists a category would open empty, and be saved so.
    if (spot && catalogue.amenities) {
      // Rows keep the catalogue's order. A press passes on the category's amenities, or an empty
      // list for none, along with the spot that holds the host's present choice.
      return catalogue.amenities.map(({ name, amenities }) => {
        const category = name && CATEGORY_MAPPING[name];
        // Without a mapping there is no field to count or to save to, so a nameless or unknown
        // category gets no row.
        if (!category) return null;
        // A missing list counts as 0 and reads "0 added" in gray; three names read "3 added" in
        // green.
        const count = spot[category.field]?.length ?? 0;
        return (
          <ItemDescription
            key={name}
            icon={category.icon}
            title={name}
            description={`${count} added`}
            descriptionColor={count ? 'primaryGreen500' : 'mediumGray'}
            onPress={() => navigation.push('EditAmenity', { name, amenities: amenities ?? [], spot })}
          />
        );
      });
    }
    // Reached while at least one of the two results is missing. Data comes before errors: once
    // both are there, a later error doesn't take the rows away.
    if (!catalogue.error && !own.error) return <Loader />;
    // Repeats only what failed, so a result that did arrive isn't fetched again. Both may run at
    // once.
    const tryAgain = () => {
      if (catalogue.error) void catalogue.refetch();
      if (own.error) void own.refetch();
    };
    return <LoadFailure text="The amenities couldn’t be loaded." onRetryPress={tryAgain} />;
  };

  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <PageTitle>Amenities</PageTitle>
        <RegularP>
          Select all amenities your spot will have available to your guests during their visit.
        </RegularP>
        <View>{rows()}</View>
      </ScrollView>
      <View style={[styles.ideas, { paddingBottom: 16 + bottom }]}>
        <Icons.LightIcon size={24} color={Palette.deepGray} />
        <View style={styles.texts}>
          <MediumP>Need amenities? Get inspired!</MediumP>
          <RegularP>
            Explore the list to get some ideas. You can also{' '}
            <RegularP
              onPress={() => void links.open(AMENITIES_GUIDE_URL).catch(crashlyticsError)}
              style={textUnderline}
            >
              read our guidelines.
            </RegularP>
          </RegularP>
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  content: { gap: 16, padding: 16 },
  ideas: {
    flexDirection: 'row',
    gap: 12,
    padding: 16,
    borderTopWidth: 1,
    borderTopColor: Palette.fogGray,
  },
  texts: { flex: 1 },
});
