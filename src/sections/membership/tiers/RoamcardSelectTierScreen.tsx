/*
 * Shows the tiers as cards and leads to the sheet that makes the change. The selected plan is the
 * state everything shares: cards, benefit lines, footer and sheet all follow it. The footer's
 * button is disabled on the member's own tier, so the sheet opens for another one only. A
 * successful change shows a message and leaves the screen; closing the sheet without one returns
 * to the comparison.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { GuestRoamcardParams } from '@/app/routes/membership';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { useTestGroupsContext } from '@/data/test-groups/TestGroupsProvider';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import { useLeave } from '@/flows/navigation/useLeave';
import { Palette } from '@/palette';
import { RegularP } from '@/ui/text/variants';
import { CheckText } from '../CheckText';
import { PlanCards } from '../PlanCards';
import { planOf } from '../plans';
import { RoamcardFooter } from '../RoamcardFooter';
import { RoamcardHeader } from '../RoamcardHeader';
import { RoamcardEditModal } from './RoamcardEditModal';
import { offeredPlans, tierLines } from './tierChange';

/** The tiers side by side, for a member who wants another one. */
export const RoamcardSelectTierScreen = ({
  route,
  navigation,
}: GuestScreenProps<'RoamcardSelectTier', GuestRoamcardParams>) => {
  // Comes with the route, so the screen compares against the record it was opened with.
  const { membership } = route.params;
  const basicOption = Boolean(useTestGroupsContext()?.testGroups?.appBasicOptionMobile);
  const plans = offeredPlans(membership, membership.roamcardType, basicOption);
  // Starts on the member's own plan. A record without a matching plan starts on the first offered
  // one, which the `!` takes for granted.
  const [selectedType, setSelectedType] = useState(planOf(membership) ?? plans[0]!);
  // Mounts and unmounts the sheet instead of hiding it, so each opening starts from the tier
  // selected at that moment.
  const [isChanging, setIsChanging] = useState(false);
  // Compares the tier alone and not the period.
  const isCurrent = selectedType.type === membership.roamcardType;
  const showFlashMessage = useFlashMessage();
  const leave = useLeave(navigation);

  // Takes no notice of the changed membership it is handed, since the screen is left right after
  // the message and has nothing to update.
  const onSuccess = () => {
    showFlashMessage({ type: 'success', title: 'Changes applied successfully' });
    leave();
  };

  return (
    <View style={styles.page}>
      <ScrollView>
        <RoamcardHeader title="See what each tier offers" onBackPress={() => navigation.goBack()}>
          <RegularP align="center">Compare credits, discounts, and benefits across all tiers.</RegularP>
        </RoamcardHeader>
        <PlanCards
          plans={plans}
          selectedType={selectedType}
          setSelectedType={setSelectedType}
          currentTier={membership.roamcardType}
        />
        <View style={styles.lines}>
          {tierLines(selectedType, membership.roamcardTypeFull).map((line) => (
            <CheckText key={line} text={line} />
          ))}
        </View>
      </ScrollView>
      <RoamcardFooter
        type={selectedType}
        canSkip
        buttonTitle={isCurrent ? 'Current tier' : 'Select this tier'}
        disabled={isCurrent}
        onStartPress={() => setIsChanging(true)}
      />
      {isChanging && (
        <RoamcardEditModal
          membership={membership}
          selectedType={selectedType}
          onSuccess={onSuccess}
          onClose={() => setIsChanging(false)}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.white },
  lines: { paddingHorizontal: 16 },
});
