/*
 * Opens each kind of sheet from a button and counts how often sheets report that they have hidden.
 * A single state names the open kind, and the `sheet` helper turns it into the props that the
 * sheets share: whether to be present, how to close and what to do once hidden. The sheets then
 * differ in header, slots, styles and animation. Closing goes through the same state, whether by
 * the sheet's own `onClose` or by the button in its body or footer.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { Field } from '@/ui/fields/Field';
import {
  CommonModal,
  CustomModalBody,
  ModalBody,
  ModalFooter,
  ModalFooterOutside,
  ModalHeader,
} from '@/ui/sheet/CommonModal';
import { ModalHeaderStyle } from '@/ui/sheet/ModalHeaderStyle';
import { MediumP, RegularP, SemiBoldM1 } from '@/ui/text/variants';

/**
 * `as const` keeps the exact names for the type below. A new name gets its button by itself, but
 * the sheet has to be added by hand, or the button opens nothing. The first four names also pick a
 * `ModalHeaderStyle`, so they must be keys of it.
 */
const SHEETS = ['Dash', 'Info', 'Simple', 'Done', 'Long', 'Slots', 'Card', 'Quick'] as const;
/**
 * The union of the names above, so a mistyped kind doesn't compile.
 */
type Sheet = (typeof SHEETS)[number];

/**
 * Long enough to make the body scroll between its two fields. The number keeps the lines distinct,
 * as they are used as React keys.
 */
const LINES = Array.from({ length: 40 }, (_, line) => `Line ${line + 1} of a long text`);

/** Every kind of sheet, and how often the last one told that it had hidden. */
export const Page = () => {
  // Undefined means that no sheet is open. As only one kind fits, two sheets are never asked to be
  // present together: with 'Info' here, 'Info' gets true and 'Dash' gets false.
  const [open, setOpen] = useState<Sheet>();
  const [hidden, setHidden] = useState(0);
  // Spread onto a sheet before its other props, so a prop written after the spread would win over
  // one from here.
  const sheet = (kind: Sheet) => ({
    present: open === kind,
    onClose: () => setOpen(undefined),
    // Adds to the latest count, so two reports handled in one update both register: 3 becomes 5,
    // not 4.
    onModalHide: () => setHidden((count) => count + 1),
  });
  // One button for all the sheets. It works in any of them because it clears the shared state and
  // needn't know which kind is open.
  const close = <Button title="Ok, close" onPress={() => setOpen(undefined)} />;

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <SemiBoldM1>Sheets</SemiBoldM1>
      <RegularP>{`Hidden ${hidden} times`}</RegularP>
      {SHEETS.map((kind) => (
        <SecondaryButton key={kind} title={kind} onPress={() => setOpen(kind)} />
      ))}
      {(['Dash', 'Info', 'Simple', 'Done'] as const).map((kind) => (
        <CommonModal key={kind} {...sheet(kind)} title={`${kind} header`} headerType={ModalHeaderStyle[kind]}>
          <ModalBody>
            <RegularP margin={{ bottom: 16 }}>A short text that says what this is about.</RegularP>
            {close}
          </ModalBody>
        </CommonModal>
      ))}
      <CommonModal
        {...sheet('Long')}
        title="A long body and a footer"
        rightButton={<MediumP color="primaryGreen500">Save</MediumP>}
        extraScrollHeight={24}
      >
        <ModalBody>
          <Field placeholder="A field at the top" />
          {LINES.map((line) => (
            <RegularP key={line}>{line}</RegularP>
          ))}
          <Field placeholder="A field at the bottom" />
        </ModalBody>
        <ModalFooter>
          <View style={styles.footer}>{close}</View>
        </ModalFooter>
      </CommonModal>
      <CommonModal {...sheet('Slots')} bodyStyle={styles.card}>
        <RegularP>Outside the slots: never drawn.</RegularP>
        <ModalHeader />
        <CustomModalBody>
          <MediumP align="center" margin={{ vertical: 24 }}>
            A body of its own
          </MediumP>
        </CustomModalBody>
        <ModalFooterOutside>
          <View style={styles.footer}>{close}</View>
        </ModalFooterOutside>
      </CommonModal>
      <CommonModal
        {...sheet('Card')}
        headerType={ModalHeaderStyle.Empty}
        modalStyle={styles.centred}
        bodyStyle={styles.card}
        swipeDirection={null}
      >
        <ModalBody>
          <RegularP margin={{ bottom: 16 }}>A card in the middle, which can’t be pulled down.</RegularP>
          {close}
        </ModalBody>
      </CommonModal>
      <CommonModal
        {...sheet('Quick')}
        headerType={ModalHeaderStyle.Empty}
        animationIn="pulse"
        animationOut="fadeOut"
        customBackdrop
        bodyStyle={styles.card}
      >
        <ModalBody>{close}</ModalBody>
      </CommonModal>
    </ScrollView>
  );
};

/**
 * `centred` goes to `modalStyle` and moves the card to the middle, while `card` goes to
 * `bodyStyle` and sets the body off from the edges with a margin and round corners.
 */
const styles = StyleSheet.create({
  page: { gap: 12, padding: 16, alignItems: 'flex-start' },
  footer: { padding: 16 },
  centred: { justifyContent: 'center' },
  card: { margin: 16, borderRadius: 12 },
});
