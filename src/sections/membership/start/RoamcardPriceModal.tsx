/*
 * Shows the last sheet before a membership starts: its name and price, the total due now, and a
 * note on later charges. The texts come from `priceTexts`, so the sheet decides nothing about
 * amounts. Pressing the button closes the sheet first and starts the membership once it has gone.
 */
import { StyleSheet, View } from 'react-native';
import { TERMS_SERVICE_URL } from '@/data/client/externalPages';
import { openOutside } from '@/data/device/openOutside';
import { Button } from '@/ui/buttons/Button';
import { Divider } from '@/ui/layout/Divider';
import { Row } from '@/ui/layout/Row';
import { CommonModal, ModalBody, type SheetProps } from '@/ui/sheet/CommonModal';
import { useAfterHide } from '@/ui/sheet/useAfterHide';
import { MediumP, RegularS2, SemiBoldM1, SemiBoldS2 } from '@/ui/text/variants';
import { TermsLink } from '../TermsLink';
import { type Offer, priceTexts } from './signUpTexts';

interface RoamcardPriceModalProps extends SheetProps {
  offer: Offer;
  /**
   * Handed to `afterHide` on the press, so it isn't called while the sheet is still open.
   */
  onStartRoamcard: () => void;
  loading: boolean;
  /** The price has just come. */
  disabled: boolean;
}

const openTerms = () => {
  openOutside(TERMS_SERVICE_URL);
};

/** Tells what is charged, and when, before anything is. */
export const RoamcardPriceModal = ({
  present,
  onClose,
  offer,
  onStartRoamcard,
  loading,
  disabled,
}: RoamcardPriceModalProps) => {
  const { plan } = offer;
  const { name, price, totalName, total, button, note } = priceTexts(offer);
  // The payment sheet may follow, which doesn't open over this one.
  const { afterHide, onModalHide } = useAfterHide();
  // The callback is handed over before the sheet is told to close, so it is in place when
  // `onModalHide` fires. Closing without the button takes the same `onClose` but leaves no
  // callback behind.
  const start = () => {
    afterHide(onStartRoamcard);
    onClose();
  };

  // `onModalHide` has to reach the modal, as it is what tells `useAfterHide` that the sheet is
  // gone; without it the start would never follow the press. The note brings its own space at the
  // end, because JSX drops the line break before "See".
  return (
    <CommonModal present={present} onClose={onClose} onModalHide={onModalHide} title="Become a member">
      <ModalBody>
        <View style={styles.body}>
          <Row self="stretch" content="space-between">
            <Row style={styles.name}>
              <MediumP>{name}</MediumP>
              <View style={[styles.tier, { backgroundColor: plan.color }]}>
                <SemiBoldS2 color="white">{plan.title}</SemiBoldS2>
              </View>
            </Row>
            <MediumP>{price}</MediumP>
          </Row>
          <Divider />
          <Row self="stretch" content="space-between">
            <MediumP>{totalName}</MediumP>
            <SemiBoldM1>{total}</SemiBoldM1>
          </Row>
          <Button title={button} loading={loading} disabled={disabled} onPress={start} />
          <RegularS2 align="center">
            {note}
            See <TermsLink title="Terms." onPress={openTerms} />
          </RegularS2>
        </View>
      </ModalBody>
    </CommonModal>
  );
};

const styles = StyleSheet.create({
  body: { gap: 16 },
  name: { gap: 8 },
  tier: { paddingVertical: 2, paddingHorizontal: 8, borderRadius: 100 },
});
