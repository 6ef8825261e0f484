/*
 * Opens a sheet that shows the membership offer, or a short note to a person whose membership is
 * active. It stands open from its first render and closes itself, so its opener just mounts it and
 * waits for `onModalHide`. Pressing "Learn more" only notes the wish and closes; the callback
 * follows once the sheet has hidden. Closing in another way takes the same path without that
 * callback.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useGetUser } from '@/data/operations/people/currentUser';
import type { TestGroups } from '@/data/test-groups/groups';
import { useFortyCreditMaxTest } from '@/data/test-groups/useFortyCreditMaxTest';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Button } from '@/ui/buttons/Button';
import { CloseOutlineButton } from '@/ui/buttons/CloseOutlineButton';
import { CommonModal, ModalBody, ModalHeader } from '@/ui/sheet/CommonModal';
import { RegularS1, SemiBoldP } from '@/ui/text/variants';
import { MembershipOffer } from './MembershipOffer';

const MemberNote = ({ onDonePress }: { onDonePress: () => void }) => (
  <>
    <SemiBoldP align="center" margin={{ top: 16 }}>
      You are a member!
    </SemiBoldP>
    <RegularS1 align="center" margin={{ top: 8, bottom: 24 }}>
      This spot offers additional discounts.
    </RegularS1>
    <Button title="Done" onPress={onDonePress} />
  </>
);

export interface RoamcardParams {
  /**
   * Runs after the sheet has hidden and before `onModalHide`, not at the moment of the press.
   */
  onLearnPress: () => void;
  /**
   * Comes as a parameter; without it the offer names 10 credits.
   */
  testGroups?: TestGroups;
}

/** Offers the membership, or tells a member that it pays off here. */
export const RoamcardModal = ({
  onLearnPress,
  testGroups,
  onModalHide,
}: RoamcardParams & { onModalHide: () => void }) => {
  // While `user` is undefined the offer shows, in its version for a guest without a trial.
  const { user } = useGetUser();
  const [present, setPresent] = useState(true);
  // A ref, because the wish changes nothing on screen and `leave` has to read it later. It is
  // never set back: one mounted sheet serves one opening, and `MultiModalProvider` gives each new
  // opening a fresh key.
  const wantsToLearn = useRef(false);
  useFortyCreditMaxTest();

  const close = () => setPresent(false);
  // Calling `onLearnPress` right here would start the next step while this sheet is still on the
  // screen.
  const learn = () => {
    wantsToLearn.current = true;
    close();
  };
  // Reached by each way of closing, as `CommonModal` calls it when the sheet has hidden.
  const leave = () => {
    if (wantsToLearn.current) onLearnPress();
    onModalHide();
  };

  return (
    <CommonModal present={present} onClose={close} onModalHide={leave} containerStyle={styles.container}>
      <ModalHeader />
      <ModalBody>
        <View style={styles.band}>
          <CloseOutlineButton iconSize={20} onPress={close} />
        </View>
        <View style={styles.content}>
          <Icons.RoamcardIcon size={48} />
          {user?.activeRoamcard ? (
            <MemberNote onDonePress={close} />
          ) : (
            <MembershipOffer
              hadTrial={!!user?.hasRoamcardTrial}
              fortyCredits={!!testGroups?.appFortyCreditMaxMobile}
              onLearnPress={learn}
            />
          )}
        </View>
      </ModalBody>
    </CommonModal>
  );
};

const styles = StyleSheet.create({
  container: { padding: 0 },
  band: {
    height: 80,
    alignItems: 'flex-start',
    padding: 16,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: Palette.primaryGreen100,
  },
  // Raised by half of the badge, which sits on the edge of the band.
  content: { alignItems: 'center', marginTop: -24, paddingHorizontal: 16, paddingBottom: 24 },
});
