/*
 * Shows the two analytics cards for one spot of the host, with a selector above them and a sheet
 * that explains either figure. The spots are loaded first, and the id of the current one then
 * drives the analytics query. One loader covers both waits, and one failure message covers both
 * queries, with a retry that goes to whichever is concerned.
 */
import { Fragment, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { HostScreenProps } from '@/app/routes/screenProps';
import { type HostSpotSummary, useGetHostAnalytics, useHostSpots } from '@/data/operations/spots/hostSpots';
import { SpotsSelector } from '@/flows/spot-selector/SpotsSelector';
import { Palette } from '@/palette';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { AnalyticsCard } from './AnalyticsCard';
import { HostAnalyticsInfoModal } from './HostAnalyticsInfoModal';

/** How often a spot's page is viewed, and where its guests come from. */
export const HostAnalytics = ({ navigation }: HostScreenProps<'HostAnalytics'>) => {
  const { publishedSpots, loading: loadingSpots, error: spotsError, refetch: refetchSpots } = useHostSpots();
  const [chosen, setCurrentSpot] = useState<HostSpotSummary>();
  // Until the host chooses, the first published spot counts as current. Without published spots it
  // stays undefined, hence the optional chaining below.
  const currentSpot = chosen ?? publishedSpots[0];
  const analytics = useGetHostAnalytics(currentSpot?.id ?? '');
  // Closing the sheet changes only present. The flag stays as it was, so the title and text don't
  // switch as the sheet goes.
  const [explained, setExplained] = useState({ isPageViews: true, present: false });

  // Stands below the hooks, since each of them has to run on every render.
  if (loadingSpots || analytics.loading) return <Loader />;

  // With a spot, an error counts only if there are no daily views to show; views already at hand
  // stay on screen. Without one, the error of the spots query decides.
  const hasFailed = currentSpot ? analytics.error && !analytics.dailyViews : spotsError;
  // A rejected retry is swallowed here so that it doesn't become an unhandled rejection.
  const tryAgain = () => void (currentSpot ? analytics.refetch() : refetchSpots()).catch(() => undefined);
  const actions = (isPageViews: boolean) => ({
    onInfoPress: () => setExplained({ isPageViews, present: true }),
    onLearnMorePress: () => navigation.navigate('MarketingTips'),
  });

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <SpotsSelector spots={publishedSpots} currentSpot={currentSpot} setCurrentSpot={setCurrentSpot} />
      {hasFailed ? (
        <LoadFailure text="The analytics couldn’t be loaded." onRetryPress={tryAgain} />
      ) : (
        // Another spot begins without a chosen month or source.
        <Fragment key={currentSpot?.id}>
          <AnalyticsCard isPageViews data={analytics.dailyViews} {...actions(true)} />
          <AnalyticsCard isPageViews={false} data={analytics.guestSources} {...actions(false)} />
        </Fragment>
      )}
      <HostAnalyticsInfoModal
        {...explained}
        onClose={() => setExplained((current) => ({ ...current, present: false }))}
      />
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.white },
  content: { gap: 24, paddingTop: 24, paddingHorizontal: 16, paddingBottom: 84 },
});
