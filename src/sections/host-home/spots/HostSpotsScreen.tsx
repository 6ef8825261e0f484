/*
 * Shows a host's spots, published ones first and drafts after them, below hints about a spot that
 * needs work. `useHostSpots` supplies the lists and the loading state, and one spot picked from
 * the published ones drives both the photo warning and the carousel. A press leads to the editing
 * dashboard for a published spot and to the publishing flow for a draft.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { HostScreenProps } from '@/app/routes/screenProps';
import { useGetUser } from '@/data/operations/people/currentUser';
import { useHostSpots } from '@/data/operations/spots/hostSpots';
import { liveSpotsFirst, spotNeedingWork } from '@/data/rules/spots/hostSpots';
import { ENOUGH_PHOTOS } from '@/data/rules/spots/spots';
import { Palette } from '@/palette';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { FewPhotosWarning } from '@/ui/feedback/FewPhotosWarning';
import { Loader } from '@/ui/feedback/Loader';
import { PageTitle } from '@/ui/text/PageTitle';
import { HostCarousel } from '../cards/HostCarousel';
import { SpotItem } from './SpotItem';

/** All spots of a host, the drafts last. */
export const HostSpotsScreen = ({ navigation }: HostScreenProps<'HostSpots'>) => {
  // `spots` also holds the drafts, which are picked out below by their missing `publishedAt`;
  // `publishedSpots` feeds the first part of the list.
  const { spots, publishedSpots, loading, error, refetch } = useHostSpots();
  const { user } = useGetUser();
  // May be empty, and then neither hint shows. With a spot, the carousel is shown, but the photo
  // warning also needs fewer than `ENOUGH_PHOTOS` pictures; a missing `photos` counts as 0.
  const needingWork = spotNeedingWork(publishedSpots, user);

  if (loading) return <Loader />;
  // An error hides the page only when there is nothing to show: with two spots at hand the list
  // stays, with none the retry appears.
  if (error && !spots.length)
    return <LoadFailure text="Your spots couldn’t be loaded." onRetryPress={refetch} />;

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {needingWork && (needingWork.photos?.length ?? 0) < ENOUGH_PHOTOS && (
        <FewPhotosWarning
          onAddPress={() =>
            navigation.push('SpotEdit', { screen: 'SpotPhotosUpdate', params: { spot: needingWork } })
          }
          style={styles.warning}
        />
      )}
      <HostCarousel show={!!needingWork} isHostDashboard={false} />
      <View style={styles.spots}>
        <PageTitle margin={{ bottom: 32 }}>My spots</PageTitle>
        {liveSpotsFirst(publishedSpots).map((spot) => (
          <SpotItem
            key={spot.id}
            spot={spot}
            onPress={() => navigation.navigate('SpotEdit', { screen: 'SpotEditDashboard', params: { spot } })}
          />
        ))}
        {spots
          .filter(({ publishedAt }) => !publishedAt)
          .map((spot) => (
            <SpotItem key={spot.id} spot={spot} onPress={() => navigation.push('PublishSpot', { spot })} />
          ))}
      </View>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.white },
  content: { paddingTop: 24, paddingBottom: 16 },
  warning: { marginBottom: 24, marginHorizontal: 16 },
  spots: { paddingTop: 24, paddingHorizontal: 16 },
});
