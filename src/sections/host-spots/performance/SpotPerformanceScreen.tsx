/*
 * Compares a spot's repeat rate and guest number with what a top spot needs. It starts from the
 * spot in the route's params and waits for the query while the score is undefined. Each measure
 * gets a pair of cards, the host's value beside the threshold, and the info button in the header
 * opens the explanation.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { HostScreenProps } from '@/app/routes/screenProps';
import type { SpotEditParams } from '@/app/routes/spotEdit';
import { crashlyticsLog } from '@/data/analytics/crashReports';
import { useGetHostSpot } from '@/data/operations/spots/hostSpots';
import { useHeaderParams } from '@/flows/headers/useHeaderParams';
import { Palette } from '@/palette';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { PageTitle } from '@/ui/text/PageTitle';
import { RegularP } from '@/ui/text/variants';
import { Card } from './Card';
import { SpotPerformanceModal } from './SpotPerformanceModal';

/**
 * Both thresholds are also written out in the text of SpotPerformanceModal, so a change here has
 * to be made there too.
 */
const TOP_REPEAT_SCORE = 1.2;
const TOP_GUEST_NUMBER = 10;

/** How a spot does on what makes a top spot. */
export const SpotPerformanceScreen = ({ route }: HostScreenProps<'SpotPerformance', SpotEditParams>) => {
  const { id } = route.params.spot;
  const { spot, error, refetch } = useGetHostSpot(id, route.params.spot, 'none');
  const [isExplaining, setIsExplaining] = useState(false);

  useHeaderParams({ onInfoPress: () => setIsExplaining(true) });
  useEffect(() => crashlyticsLog(`SpotEdit, performance, id:${id}`), [id]);

  // Not known yet; a spot without a score has null.
  if (spot.repeatScore === undefined) {
    // Without an error the answer is still on its way. With one, the host can retry. A score of
    // null gets past this check, and its card shows 0.
    if (!error) return <Loader />;
    return <LoadFailure text="Your spot couldn’t be loaded." onRetryPress={() => void refetch()} />;
  }
  // Cards colour by the exact value and round only what they print: a score of 1.196 reads 1.2 but
  // keeps the warning colour, as it is below 1.2. The top cards get the threshold as their value
  // too.
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <PageTitle>Repeat guest rate</PageTitle>
      <RegularP>Total confirmed visits divided by unique guests in the last 60 days.</RegularP>
      <View style={styles.cards}>
        <Card value={spot.repeatScore} topValue={TOP_REPEAT_SCORE} />
        <Card top value={TOP_REPEAT_SCORE} topValue={TOP_REPEAT_SCORE} />
      </View>
      <PageTitle>Number of guests</PageTitle>
      <RegularP>Total number of guests who visited your spot during the last 365 days.</RegularP>
      <View style={styles.cards}>
        <Card value={spot.guestNumber} topValue={TOP_GUEST_NUMBER} />
        <Card top value={TOP_GUEST_NUMBER} topValue={TOP_GUEST_NUMBER} />
      </View>
      <SpotPerformanceModal present={isExplaining} onClose={() => setIsExplaining(false)} />
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  content: { gap: 16, padding: 16 },
  cards: { flexDirection: 'row', gap: 16, marginBottom: 16 },
});
