/*
 * Shows what a cancellation means, asks for a reason and a note, and ends the membership on
 * confirmation. The membership comes in with the route; useCancellation holds the answers, refuses
 * a confirmation without a reason and makes the request. Once that succeeds, the callback leads on
 * with the updated membership: a trial goes to the overview, another membership to its cancelled
 * page.
 */
import { StyleSheet, View } from 'react-native';
import type { GuestRoamcardParams } from '@/app/routes/membership';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { leadOn } from '@/flows/navigation/leadOn';
import { replaceCurrentScreenTo } from '@/flows/navigation/stacks';
import { Palette } from '@/palette';
import { KeyboardScrollView } from '@/platform/keyboard';
import { NoBorderButton } from '@/ui/buttons/NoBorderButton';
import { RadioRow } from '@/ui/buttons/RadioRow';
import { WideButton } from '@/ui/buttons/WideButton';
import { Field } from '@/ui/fields/Field';
import { FieldErrorStatus } from '@/ui/fields/FieldErrorStatus';
import { MediumP, RegularP } from '@/ui/text/variants';
import { isTrial } from '../plans';
import { openOverview } from '../ways';
import { cancelPolicy } from './manageTexts';
import { REASON_TEXTS, REASONS_RANDOM } from './reasons';
import { useCancellation } from './useCancellation';

/**
 * Serves as the visible heading and as the field's aria-label, so a screen reader names the field
 * by the same words.
 */
const NOTE = 'Tell us more — this helps us improve (optional)';

/** Ends a membership, once the member has said why. */
export const MembershipConfirmCancelScreen = ({
  route,
  navigation,
}: GuestScreenProps<'MembershipConfirmCancel', GuestRoamcardParams>) => {
  const { membership } = route.params;
  // Runs after a successful cancellation. The branch asks the membership from the route, as it was
  // before, because the cancelled one has a new status and may no longer count as a trial.
  const cancellation = useCancellation(membership, (cancelled) =>
    leadOn(navigation, () => {
      // The updated membership takes the place of the one from the route, and cancelFlow makes the
      // cancelled page open its feedback modal by itself.
      const params = { membership: cancelled, cancelFlow: true };
      if (isTrial(membership)) openOverview(navigation, params);
      else replaceCurrentScreenTo(navigation, { name: 'RoamcardCancelled', params }, 2);
    }),
  );
  // isReasonMissed marks every radio row and shows the error text below them until a reason is
  // chosen.
  const { reason, isReasonMissed, busy } = cancellation;

  return (
    <KeyboardScrollView style={styles.page}>
      <View style={styles.content}>
        <MediumP>Please read our cancellation policy carefully before proceeding:</MediumP>
        {cancelPolicy(membership).map((line) => (
          <View key={line} style={styles.line}>
            <View style={styles.bullet} />
            <RegularP flex={1}>{line}</RegularP>
          </View>
        ))}
        <MediumP>Please let us know the reason for your cancellation (required)</MediumP>
        <View role="radiogroup">
          {REASONS_RANDOM.map((value) => (
            <RadioRow
              key={value}
              title={REASON_TEXTS[value]}
              selected={value === reason}
              error={isReasonMissed}
              onPress={() => cancellation.chooseReason(value)}
            />
          ))}
        </View>
        <FieldErrorStatus text={isReasonMissed ? 'Please select a reason.' : undefined} />
        <MediumP>{NOTE}</MediumP>
        <Field
          aria-label={NOTE}
          multiline
          placeholder="Type your reason here..."
          value={cancellation.note}
          onChangeText={cancellation.setNote}
        />
        <WideButton
          title="Confirm cancellation"
          color="alertError500"
          loading={busy}
          onPress={cancellation.onConfirmPress}
        />
        <NoBorderButton title="Go back" onPress={() => navigation.goBack()} />
      </View>
    </KeyboardScrollView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.white },
  content: { gap: 16, padding: 16, paddingBottom: 32 },
  line: { flexDirection: 'row', gap: 12 },
  bullet: {
    width: 8,
    height: 8,
    marginTop: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Palette.deepGray,
  },
});
