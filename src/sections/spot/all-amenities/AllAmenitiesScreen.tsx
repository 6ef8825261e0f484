/*
 * Lists a spot's amenities in four titled groups, taken from the route's params without a request.
 * A group whose list is null, missing or empty is left out together with its heading. The number
 * in the page title comes from the opener, while the one in a heading is the length of that
 * group's own list.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import type { SpotPhotosParams } from '@/app/routes/spotPhotos';
import { Palette } from '@/palette';
import { PageTitle } from '@/ui/text/PageTitle';
import { SemiBoldP } from '@/ui/text/variants';
import { AmenityListItem } from '../AmenityListItem';

export const AllAmenitiesScreen = ({ route }: GuestScreenProps<'Amenities', SpotPhotosParams>) => {
  // The opener may leave out the count; 0 then stands in the title.
  const { spot, count = 0 } = route.params;
  // The order here is the order on the page. The titles also serve as React keys, so they must
  // differ.
  const sections = [
    { title: 'Essentials', amenities: spot.essentialAmenities },
    { title: 'For dogs', amenities: spot.dogsAmenities },
    { title: 'For people', amenities: spot.peopleAmenities },
    { title: 'Venue', amenities: spot.venueAmenities },
  ];
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.sections}>
      <PageTitle>All {count} amenities</PageTitle>
      {sections.map(
        ({ title, amenities }) =>
          !!amenities?.length && (
            <View key={title} style={styles.section}>
              <SemiBoldP role="heading">
                {title} ({amenities.length})
              </SemiBoldP>
              {amenities.map((amenity) => (
                <AmenityListItem key={amenity.name} item={amenity} />
              ))}
            </View>
          ),
      )}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { backgroundColor: Palette.white },
  sections: { gap: 32, paddingVertical: 24, paddingHorizontal: 16 },
  section: { gap: 16 },
});
