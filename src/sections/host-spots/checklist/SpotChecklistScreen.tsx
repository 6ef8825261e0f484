/*
 * Shows the host which steps towards a better ranking are done for a spot, and leads to the screen
 * for each open one. The spot from the route params seeds the spot query; its result and the user
 * go through checklistConditions and checklistFilledSteps, which give the ticks and the count. The
 * count is written to the route params, where the header reads it. Once nothing is left to do, a
 * closing sheet opens, and closing it goes back.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { HostScreenProps } from '@/app/routes/screenProps';
import type { SpotEditParams } from '@/app/routes/spotEdit';
import { useGetUser } from '@/data/operations/people/currentUser';
import { useGetHostSpot } from '@/data/operations/spots/hostSpots';
import { checklistConditions, checklistFilledSteps } from '@/data/rules/spots/spotChecklist';
import { Palette } from '@/palette';
import { Loader } from '@/ui/feedback/Loader';
import { Divider } from '@/ui/layout/Divider';
import { Row } from '@/ui/layout/Row';
import { MediumP, RegularP } from '@/ui/text/variants';
import { BoostBanner } from './BoostBanner';
import { Check } from './Check';
import { ChecklistOption } from './ChecklistOption';
import { CompleteChecklistModal } from './CompleteChecklistModal';

/** The steps that make a spot rank higher. */
export const SpotChecklistScreen = ({
  route,
  navigation,
}: HostScreenProps<'SpotChecklist', SpotEditParams>) => {
  const { spot: known } = route.params;
  const { bottom } = useSafeAreaInsets();
  // The closing sheet waits for focus: the last step may get done on a screen pushed above this
  // one, and the sheet should not open until the host is back.
  const isFocused = useIsFocused();
  const { user, loading: isLoadingUser } = useGetUser();
  const { spot, loading: isLoadingSpot } = useGetHostSpot(known.id, known);
  // A spot that already has its photos is shown at once, even while its query runs; without them
  // the photo step can't be judged, so the loader stays.
  const isLoading = isLoadingUser || (isLoadingSpot && !spot.photos);
  const conditions = checklistConditions(spot, user);
  // No conditions after loading means that nothing is left to do, which is also why the options
  // below fall back to checked with ?? true.
  const isDone = !isLoading && !conditions;
  const filledSteps = checklistFilledSteps(spot, user);

  // Reads the current navigation without making it a dependency. The effect then runs on mount and
  // when the count changes, not after each render that setParams itself causes.
  const tellHeader = useEffectEvent(() => navigation.setParams({ index: filledSteps }));
  useEffect(() => tellHeader(), [filledSteps]);

  // Has to stay below the hooks, which must run in the same order on every render.
  if (isLoading) return <Loader />;
  return (
    <View style={[styles.screen, { paddingBottom: 16 + bottom }]}>
      <ScrollView style={styles.steps} contentContainerStyle={styles.content}>
        <RegularP>Complete this checklist to make sure your spot is listed higher in search results</RegularP>
        <View>
          <Row self="stretch" style={styles.published}>
            <Check checked />
            <MediumP flex={1} style={styles.done}>
              Publish your spot
            </MediumP>
          </Row>
          <Divider />
          <ChecklistOption
            title="Review our rules"
            checked={conditions?.rulesCondition ?? true}
            onPress={() => navigation.push('HostAcceptRules')}
          />
          <Divider />
          <ChecklistOption
            title="Upload 10 or more photos"
            checked={conditions?.photosCondition ?? true}
            onPress={() => navigation.push('SpotPhotosUpdate', { spot })}
          />
          <Divider />
          <ChecklistOption
            title="List your amenities"
            checked={conditions?.amenitiesCondition ?? true}
            onPress={() => navigation.push('SpotAmenities', { spot: known })}
          />
          <Divider />
          <ChecklistOption
            title="Add your phone number"
            checked={conditions?.numberCondition ?? true}
            onPress={() => navigation.push('AddPhoneNumber')}
          />
        </View>
      </ScrollView>
      <BoostBanner />
      <CompleteChecklistModal present={isDone && isFocused} onClose={navigation.goBack} />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: 16, backgroundColor: Palette.white },
  steps: { flex: 1 },
  content: { gap: 16, paddingVertical: 16 },
  published: { gap: 16, paddingVertical: 16 },
  done: { textDecorationLine: 'line-through' },
});
