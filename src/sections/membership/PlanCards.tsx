import { ScrollView, StyleSheet } from 'react-native';
import type { RoamcardPlan } from '@/data/rules/memberships/membershipPlans';
import type { TestGroups } from '@/data/test-groups/groups';
import { RoamcardOptionCard } from './RoamcardOptionCard';

interface PlanCardsProps {
  plans: readonly RoamcardPlan[];
  selectedType?: RoamcardPlan;
  setSelectedType: (type: RoamcardPlan) => void;
  checkoutFreeTrial?: boolean;
  /** Marks the member's own tier. */
  currentTier?: string | null;
  testGroups?: TestGroups;
}

/** Up to three plans share the row; it scrolls with more. */
export const PlanCards = ({ plans, selectedType, setSelectedType, currentTier, ...card }: PlanCardsProps) => (
  <ScrollView
    horizontal
    role="radiogroup"
    scrollEnabled={plans.length > 3}
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
    contentContainerStyle={styles.row}
  >
    {plans.map((plan) => (
      <RoamcardOptionCard
        key={plan.price}
        {...card}
        type={plan}
        // A tier may be offered by the month and by the year.
        selected={plan.price === selectedType?.price}
        currentTier={currentTier === undefined ? undefined : plan.type === currentTier}
        onPress={setSelectedType}
      />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  // The room around the cards is for their shadow.
  row: { flexGrow: 1, alignItems: 'flex-end', gap: 6, padding: 16 },
});
