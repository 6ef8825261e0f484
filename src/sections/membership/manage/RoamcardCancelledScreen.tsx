/*
 * Shows a membership whose renewal was cancelled, with the credits left and a button to renew it.
 * Two flags steer what lies on top: isAsking for the feedback modal and isRenewing for the edit
 * modal. A guest who arrives from the cancellation is asked for feedback straight away. A
 * successful renewal replaces this page with the manage page, which receives the renewed
 * membership.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { GuestRoamcardParams } from '@/app/routes/membership';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { useGetUser } from '@/data/operations/people/currentUser';
import { replaceCurrentScreenTo } from '@/flows/navigation/stacks';
import { Palette } from '@/palette';
import { Button } from '@/ui/buttons/Button';
import { RegularP, SemiBoldP } from '@/ui/text/variants';
import { CreditsLine } from '../CreditsLine';
import { MemberHeader } from '../MemberHeader';
import { RoamcardCancelFeedbackModal } from '../RoamcardCancelFeedbackModal';
import { RoamcardEditModal } from '../tiers/RoamcardEditModal';

/** A membership that isn't renewed any more, and the way to renew it. */
export const RoamcardCancelledScreen = ({
  route,
  navigation,
}: GuestScreenProps<'RoamcardCancelled', GuestRoamcardParams>) => {
  // A route without cancelFlow counts as a plain visit, where no feedback is asked for.
  const { membership, cancelFlow = false } = route.params;
  const { user } = useGetUser();
  // The route gives just the first value. Closing the modal sets it to false, and a later render
  // doesn't open it again although cancelFlow is still true in the params.
  const [isAsking, setIsAsking] = useState(cancelFlow);
  // The edit modal is mounted only while this is true, so it starts afresh at each opening, while
  // the feedback modal stays mounted and follows present.
  const [isRenewing, setIsRenewing] = useState(false);
  return (
    <ScrollView style={styles.page}>
      <MemberHeader membership={membership} onBackPress={() => navigation.goBack()} />
      <View style={styles.content}>
        <CreditsLine credits={user?.credits?.roamcarded} />
        <RegularP color="mediumGray">
          Because you have canceled renewal, any unused credits will permanently expire at the end of your
          current billing period.
        </RegularP>
        <View style={styles.panel}>
          <SemiBoldP>You have canceled renewal</SemiBoldP>
          <RegularP>
            Your membership will remain active until the end the current billing period. You won’t be charged
            after that.
          </RegularP>
        </View>
        <RegularP>Changed your mind? You can renew your membership at any time.</RegularP>
        <Button title="Renew my membership" onPress={() => setIsRenewing(true)} />
      </View>
      {isRenewing && (
        <RoamcardEditModal
          membership={membership}
          onSuccess={(renewed) =>
            replaceCurrentScreenTo(navigation, { name: 'RoamcardManage', params: { membership: renewed } })
          }
          onClose={() => setIsRenewing(false)}
        />
      )}
      <RoamcardCancelFeedbackModal
        present={isAsking}
        onClose={() => setIsAsking(false)}
        membershipId={membership.id}
      />
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.white },
  content: { gap: 16, padding: 16, paddingBottom: 32 },
  panel: { gap: 8, padding: 16, borderRadius: 8, backgroundColor: Palette.transparentGreen10 },
});
