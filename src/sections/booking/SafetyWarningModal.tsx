/*
 * Lists the warnings that hold for a spot in a sheet and offers two ways on: to write to the host
 * or look at the spot, and to go on booking. The sheet closes before the next step begins, so a
 * press only notes the step, and the hiding of the sheet sets it off.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { trackGuestEvent } from '@/data/analytics/personEvents';
import type { Spot } from '@/data/operations/records';
import { isLowActivity } from '@/data/rules/spots/safety';
import type { CreatedFrom } from '@/data/schema/createdFrom';
import { Button } from '@/ui/buttons/Button';
import { WideButton } from '@/ui/buttons/WideButton';
import { IconTitleDescription } from '@/ui/rows/IconTitleDescription';
import { CommonModal, ModalBody, type SheetProps } from '@/ui/sheet/CommonModal';
import { useAfterHide } from '@/ui/sheet/useAfterHide';
import { BoldP, RegularP } from '@/ui/text/variants';
import { SAFETY_EVENTS, SAFETY_WARNINGS } from './safetyWarnings';

interface SafetyWarningModalProps extends SheetProps {
  spot: Spot;
  onMessagePress: () => void;
  /** Gets where the booking began. */
  onBookPress: (createdFrom: CreatedFrom) => void;
  /**
   * Where the booking began; BookingGates shows the sheet while this is set.
   */
  openFrom: CreatedFrom | null;
  /** Where the sheet doesn't stand on the spot's page itself. */
  backToSpotDetails?: () => void;
}

/** Tells a guest who is new to a spot what may disappoint them there. */
export const SafetyWarningModal = ({
  spot,
  present,
  onClose,
  onMessagePress,
  onBookPress,
  openFrom,
  backToSpotDetails,
}: SafetyWarningModalProps) => {
  // Each entry pairs a condition with an event, and several conditions may hold for one spot.
  const track = useEffectEvent(() =>
    SAFETY_EVENTS.filter(([holds]) => holds(spot)).forEach(([, event]) => trackGuestEvent(event)),
  );
  useEffect(() => track(), []);

  const { afterHide, onModalHide } = useAfterHide();
  // The next step is noted before closing, so that it is in place when the sheet reports that it
  // is hidden. Without a next step the sheet just closes.
  const leave = (close: () => void, next?: () => void) => {
    afterHide(next);
    close();
  };

  // In BookingGates, onClose sets openFrom to null. The step behind "Continue to booking" still
  // has the value from the render in which it was pressed, so onBookPress gets it after the sheet
  // has closed. "View spot details" merely closes where no backToSpotDetails is given.
  return (
    <CommonModal title="Before you book" present={present} onClose={onClose} onModalHide={onModalHide}>
      <ModalBody>
        <View style={styles.warnings}>
          {SAFETY_WARNINGS.filter(({ holds }) => holds(spot)).map(({ icon, title, text }) => (
            <IconTitleDescription key={title(spot)}>
              {icon}
              <BoldP>{title(spot)}</BoldP>
              <RegularP>{text}</RegularP>
            </IconTitleDescription>
          ))}
        </View>
        {isLowActivity(spot) ? (
          <Button title="Message host" onPress={() => leave(onClose, onMessagePress)} />
        ) : (
          <Button title="View spot details" onPress={() => leave(backToSpotDetails ?? onClose)} />
        )}
        <WideButton
          title="Continue to booking"
          onPress={() => leave(onClose, () => openFrom && onBookPress(openFrom))}
          style={styles.book}
        />
      </ModalBody>
    </CommonModal>
  );
};

const styles = StyleSheet.create({
  warnings: { gap: 24, marginBottom: 24 },
  book: { marginTop: 16 },
});
