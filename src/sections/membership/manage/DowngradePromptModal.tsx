/*
 * Puts cheaper plans in front of a member before a cancellation goes on. The chosen plan lives
 * with the caller, and the sheet passes it on to the cards. Both buttons close the sheet and leave
 * their next step for the moment it has hidden, which useAfterHide and onModalHide arrange
 * together.
 */
import { StyleSheet, View } from 'react-native';
import type { RoamcardPlan } from '@/data/rules/memberships/membershipPlans';
import { Button } from '@/ui/buttons/Button';
import { WideButton } from '@/ui/buttons/WideButton';
import { CommonModal, ModalBody, type SheetProps } from '@/ui/sheet/CommonModal';
import { useAfterHide } from '@/ui/sheet/useAfterHide';
import { BoldM2, RegularP } from '@/ui/text/variants';
import { PlanCards } from '../PlanCards';

interface DowngradePromptModalProps extends SheetProps {
  plans: readonly RoamcardPlan[];
  selectedType?: RoamcardPlan;
  setSelectedType: (type: RoamcardPlan) => void;
  onOpenEditModal: () => void;
  onContinueCancel: () => void;
}

/** Offers the cheaper tiers to a member who wants to leave. */
export const DowngradePromptModal = ({
  present,
  onClose,
  onOpenEditModal,
  onContinueCancel,
  ...cards
}: DowngradePromptModalProps) => {
  const { afterHide, onModalHide } = useAfterHide();
  // The action is registered before onClose starts the closing, so that it is there when the modal
  // reports that it has hidden. Run at once, it could be undone: on the manage page, onClose
  // clears the same state in which onOpenEditModal asks for the next sheet.
  const closeFor = (action: () => void) => () => {
    afterHide(action);
    onClose();
  };
  return (
    <CommonModal
      present={present}
      onClose={onClose}
      onModalHide={onModalHide}
      title="Downgrade my membership"
    >
      <ModalBody>
        <View style={styles.body}>
          <BoldM2>Before you go, how about a more affordable plan?</BoldM2>
          <RegularP>
            Keep enjoying great benefits at a lower price by switching to a more affordable plan.
          </RegularP>
          <View style={styles.cards}>
            <PlanCards {...cards} />
          </View>
          <Button title="Switch to a lower tier" onPress={closeFor(onOpenEditModal)} />
          <WideButton title="Continue to cancel" onPress={closeFor(onContinueCancel)} />
        </View>
      </ModalBody>
    </CommonModal>
  );
};

const styles = StyleSheet.create({
  body: { gap: 16 },
  // They keep a distance from the sheet's edges by themselves.
  cards: { marginHorizontal: -16 },
});
