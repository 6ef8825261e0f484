/*
 * Draws the checklist card of one spot: checklistFilledSteps counts the finished steps from the
 * spot and the current user, and the bar sets that count against a total of four.
 */
import { StyleSheet, View } from 'react-native';
import { useGetUser } from '@/data/operations/people/currentUser';
import { checklistFilledSteps } from '@/data/rules/spots/spotChecklist';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { ChecklistProgressBar } from '@/ui/feedback/ChecklistProgressBar';
import { Row } from '@/ui/layout/Row';
import { HostCard } from './HostCard';

interface SpotChecklistCardProps {
  /**
   * Borrowed from the counting function, so the card asks for just the spot that the count can
   * work with and follows when that changes.
   */
  spot: Parameters<typeof checklistFilledSteps>[0];
  onPress: () => void;
}

/** How far a spot is on its way up in the search. */
export const SpotChecklistCard = ({ spot, onPress }: SpotChecklistCardProps) => {
  // The count depends on the user as well as the spot, so the card reads the user itself.
  const { user } = useGetUser();
  return (
    <HostCard
      onPress={onPress}
      fill="honeyDew"
      title="Get more visibility"
      text="Complete your spot to increase your visibility in our search"
    >
      <Row self="stretch" style={styles.progress}>
        <Icons.SearchBoostIcon size={24} color={Palette.primaryGreen500} />
        <View style={styles.bar}>
          <ChecklistProgressBar
            count={checklistFilledSteps(spot, user)}
            totalCount={4}
            backgroundColor={Palette.white}
          />
        </View>
      </Row>
    </HostCard>
  );
};

/**
 * The bar takes the width that the icon and the gap of 16 leave in the row.
 */
const styles = StyleSheet.create({
  progress: { gap: 16 },
  bar: { flex: 1 },
});
