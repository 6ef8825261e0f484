/*
 * Draws the host's page for one spot from the route's params and a query for the same id. What
 * useGetHostSpot returns feeds the drawing, the links and the options modal, so after a refetch
 * they work with the newer spot. The dots in the header open the options, which get callbacks from
 * here. Those options and the dashboard rows open the same reactivation sheet, whose state is kept
 * in useReactivation and which is mounted beside the scroll view.
 */
import { useState } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { HostScreenProps } from '@/app/routes/screenProps';
import type { SpotEditParams } from '@/app/routes/spotEdit';
import { useOpeningReport } from '@/data/analytics/useOpeningReport';
import { useGetUser } from '@/data/operations/people/currentUser';
import { useGetHostSpot } from '@/data/operations/spots/hostSpots';
import { checklistConditions } from '@/data/rules/spots/spotChecklist';
import { ENOUGH_PHOTOS } from '@/data/rules/spots/spots';
import { useHeaderParams } from '@/flows/headers/useHeaderParams';
import { Palette } from '@/palette';
import { HostCarousel } from '@/sections/host-home/cards/HostCarousel';
import { FewPhotosWarning } from '@/ui/feedback/FewPhotosWarning';
import { Loader } from '@/ui/feedback/Loader';
import { ConfirmReactivateModal } from './ConfirmReactivateModal';
import { DashboardRows } from './DashboardRows';
import { InactiveSpotBadge } from './InactiveSpotBadge';
import { LiveBanner } from './LiveBanner';
import { SpotHeading } from './SpotHeading';
import { useReactivation } from './useReactivation';

/** All that a host can do with one spot. */
export const SpotEditDashboardScreen = ({
  route,
  navigation,
}: HostScreenProps<'SpotEditDashboard', SpotEditParams>) => {
  // The route may carry as little as an id, as in the tests, so nothing else of this spot is read
  // directly here.
  const { spot: known, showLiveBanner } = route.params;
  const { bottom } = useSafeAreaInsets();
  const { spot, loading, refetch } = useGetHostSpot(known.id, known);
  const { user } = useGetUser();
  const reactivation = useReactivation(known.id);

  useOpeningReport({ view: 'edit_spot_view' });
  useOpeningReport({ log: `SpotEditDashboard, id:${known.id}` });

  const openOptions = () =>
    navigation.navigate('Modals', {
      screen: 'SpotEditOptions',
      params: {
        spot,
        // Callbacks in the params let the options modal use this screen's navigation and sheet.
        // They close over the spot of the render that made them.
        openPerformance: () => navigation.push('SpotPerformance', { spot }),
        // The guest page gets just the id, so none of the host's copy reaches it through the
        // params.
        openViewAsGuest: () =>
          navigation.navigate('GuestView', {
            screen: 'SpotDetails',
            params: { screen: 'SpotDetailsScreen', params: { spot: { id: spot.id } } },
          }),
        confirmReactivation: reactivation.open,
      },
    });
  useHeaderParams({ onDotsPress: openOptions });

  // The spinner of a pull follows its own flag and not loading, which swaps the whole page for the
  // loader.
  const [refreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    setRefreshing(true);
    // A failed refetch is swallowed here. Without the catch the next line would be skipped, so the
    // spinner would never stop, and the promise dropped by onRefresh would reject unhandled.
    await refetch().catch(() => undefined);
    setRefreshing(false);
  };

  // The hooks stand above this return because React needs them in the same order on every render.
  if (loading) return <Loader />;
  // The live banner needs both the route's flag and a spot that is live now, so it goes once the
  // spot is turned off. An empty photo list counts as a short one, while a null or absent list
  // gives no warning.
  return (
    <>
      <ScrollView
        style={styles.screen}
        contentContainerStyle={{ paddingBottom: 24 + bottom }}
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={() => void refresh()} />}
      >
        {showLiveBanner && spot.live && <LiveBanner />}
        {spot.photos && spot.photos.length < ENOUGH_PHOTOS && (
          <FewPhotosWarning
            onAddPress={() => navigation.push('SpotPhotosUpdate', { spot })}
            style={styles.warning}
          />
        )}
        <HostCarousel isHostDashboard={false} show={!!checklistConditions(spot, user)} />
        {!spot.live && <InactiveSpotBadge turnBackOnAt={spot.turnBackOnAt} />}
        <View style={styles.content}>
          <SpotHeading title={spot.title} live={spot.live} />
          <DashboardRows spot={spot} navigation={navigation} onReactivatePress={reactivation.open} />
        </View>
      </ScrollView>
      <ConfirmReactivateModal {...reactivation.sheet} />
    </>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  warning: { margin: 16 },
  content: { paddingTop: 24, paddingHorizontal: 16 },
});
