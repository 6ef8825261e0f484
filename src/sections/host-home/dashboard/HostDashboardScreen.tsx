/*
 * Lays out the host's home: a greeting, then a spinner, a failure notice or the carousel and menu,
 * all within a page that can be pulled to refresh. `useDashboard` supplies the data and the
 * refreshing; this component only decides which of the three to show. The greeting stays in place
 * whichever it is.
 */
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { Palette } from '@/palette';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { Spinner } from '@/ui/feedback/Spinner';
import { PageTitle } from '@/ui/text/PageTitle';
import { HostCarousel } from '../cards/HostCarousel';
import { HostMenu } from './HostMenu';
import { useDashboard } from './useDashboard';

/** The host's home: what to do next, and the ways to everything else. */
export const HostDashboardScreen = () => {
  // The same `hostSpots` result goes on to `HostMenu`, so the checks here and the rows there judge
  // one list.
  const { user, hostSpots, refreshing, refreshUserData } = useDashboard();
  const { spots, loading, error, refetch } = hostSpots;

  // The order matters: loading comes first, then failure. An error with spots still at hand falls
  // through to the menu, so a failed refresh doesn't take away what the host had.
  const content = () => {
    if (loading) return <Spinner size="small" />;
    // No answer isn't the answer that there are no spots.
    if (error && !spots.length)
      return <LoadFailure text="Your spots couldn’t be loaded." onRetryPress={refetch} />;
    // The carousel waits for a user id; the menu doesn't, and copes with a missing user.
    return (
      <>
        {user?.id && <HostCarousel show isHostDashboard />}
        <View style={styles.menu}>
          <HostMenu user={user} hostSpots={hostSpots} />
        </View>
      </>
    );
  };

  return (
    <ScrollView
      refreshControl={
        <RefreshControl
          refreshing={refreshing}
          onRefresh={() => void refreshUserData()}
          colors={[Palette.primaryGreen500]}
          tintColor={Palette.primaryGreen500}
        />
      }
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <PageTitle style={styles.greeting}>
        {user?.firstname ? `Hello, ${user.firstname}!` : 'Welcome!'}
      </PageTitle>
      {content()}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.white },
  content: { paddingBottom: 24 },
  greeting: { marginTop: 24, marginBottom: 16, marginHorizontal: 16 },
  menu: { paddingHorizontal: 16 },
});
