/*
 * Explains to a host what follows for the guest before a cancellation or a refund goes on.
 * `change` selects the title, the second sentence and the look, while the first sentence is the
 * same for both. Nothing is sent from here: the button just calls the parent.
 */
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { Row } from '@/ui/layout/Row';
import { CenteredCard } from '@/ui/sheet/CenteredCard';
import type { SheetProps } from '@/ui/sheet/CommonModal';
import { ModalHeaderStyle } from '@/ui/sheet/ModalHeaderStyle';
import { RegularP } from '@/ui/text/variants';
import type { HostChange } from './useHostChange';

interface CancelReservationModalProps extends SheetProps {
  /**
   * Called for a refund too, in spite of its name.
   */
  onContinueCanceling: () => void;
  /**
   * Not used by name below; it reaches the card in `...sheet` with the rest of the sheet's props.
   */
  onModalHide: () => void;
  change: HostChange;
}

/**
 * Keyed by `HostChange`, so a further kind of change wouldn't compile until it has texts here.
 */
const TEXTS = {
  cancel: {
    title: 'About cancellations',
    second: 'However, we cannot guarantee that the guest will see the cancellation before they visit.',
  },
  refund: {
    title: 'Refund this guest',
    second: 'We’ll also refund you the fees so you’re not losing any money.',
  },
};

/** Tells a host what a cancellation or a refund means for the guest. */
export const CancelReservationModal = ({
  change,
  onContinueCanceling,
  ...sheet
}: CancelReservationModalProps) => {
  // A refund gets green check marks and the button's default title colour; a cancellation gets
  // plain lines and a red title.
  const { title, second } = TEXTS[change];
  const isRefund = change === 'refund';
  return (
    <CenteredCard {...sheet} title={title} headerType={ModalHeaderStyle.Simple}>
      <View style={styles.body}>
        {['We’ll notify your guest and issue them a full refund.', second].map((text) => (
          <Row key={text} self="stretch" items="flex-start" style={styles.line}>
            {isRefund && <Icons.CheckmarkOutlineIcon size={20} color={Palette.alertSuccess500} />}
            <RegularP flex={1}>{text}</RegularP>
          </Row>
        ))}
        <SecondaryButton
          title="Ok, continue"
          titleColor={isRefund ? undefined : 'alertError500'}
          onPress={onContinueCanceling}
          style={styles.button}
        />
      </View>
    </CenteredCard>
  );
};

const styles = StyleSheet.create({
  body: { gap: 16 },
  line: { gap: 12 },
  button: { alignSelf: 'stretch' },
});
