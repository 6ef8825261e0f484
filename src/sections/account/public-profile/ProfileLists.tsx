/*
 * Lists a person's spots, dogs and most visited spots, one below the other. Each section appears
 * only if it has entries and brings its own title and closing divider, so an empty one leaves no
 * gap. Both spot lists open a spot through the same `openSpot`.
 */
import pluralize from 'pluralize';
import { StyleSheet, View } from 'react-native';
import type { Person, Spot } from '@/data/operations/records';
import { Divider } from '@/ui/layout/Divider';
import { PageTitle } from '@/ui/text/PageTitle';
import { DogItem } from './DogItem';
import { liveSpots, mostVisitedSpots } from './publicProfile';
import { SpotItem } from './SpotItem';

interface ProfileListsProps {
  user: Person;
  openSpot: (spot: Spot) => void;
}

/** A person's spots and dogs, and where they like to go. */
export const ProfileLists = ({ user, openSpot }: ProfileListsProps) => {
  // Filtered before counting, so the title agrees with the rows: one live spot gives "Come visit
  // my spot!", two give "spots".
  const spots = liveSpots(user.spots);
  const dogs = user.dogs ?? [];
  // These rows also pass `visitsCount`, which makes `SpotItem` show the visits in place of the
  // city.
  const visited = mostVisitedSpots(user.mostVisitedSpots);
  return (
    <>
      {spots.length > 0 && (
        <View style={styles.list}>
          <PageTitle>{`Come visit my ${pluralize('spot', spots.length)}!`}</PageTitle>
          {spots.map((spot) => (
            <SpotItem key={spot.id} spot={spot} onPress={openSpot} />
          ))}
          <Divider />
        </View>
      )}
      {dogs.length > 0 && (
        <View style={styles.list}>
          <PageTitle>{`My ${pluralize('dog', dogs.length)}`}</PageTitle>
          {dogs.map((dog) => (
            <DogItem key={dog.id} dog={dog} />
          ))}
          <Divider />
        </View>
      )}
      {visited.length > 0 && (
        <View style={styles.list}>
          <PageTitle>{`My most visited ${pluralize('spot', visited.length)}`}</PageTitle>
          {visited.map((spot) => (
            <SpotItem key={spot.id} spot={spot} visitsCount={spot.visitsCount} onPress={openSpot} />
          ))}
          <Divider />
        </View>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  list: { gap: 16, paddingTop: 24 },
});
