/*
 * Shows a link that opens the help sheet and notes on the user that it has been opened. The link
 * sets the local `open` state, which is passed to the sheet as `present`, and closing the sheet
 * resets it. The note goes out at most while the loaded user lacks the flag, and the sheet doesn't
 * wait for it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { crashlyticsError } from '@/data/analytics/crashReports';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { useGetUser, useUpdateUser } from '@/data/operations/people/currentUser';
import { CANCEL_HOURS } from '@/data/rules/constants';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { WideButton } from '@/ui/buttons/WideButton';
import { Row } from '@/ui/layout/Row';
import { DashedText } from '@/ui/marks/DashedText';
import { IconTitleDescription } from '@/ui/rows/IconTitleDescription';
import { CommonModal, ModalBody, type SheetProps } from '@/ui/sheet/CommonModal';
import { ModalHeaderStyle } from '@/ui/sheet/ModalHeaderStyle';
import { RegularP, SemiBoldP } from '@/ui/text/variants';

/**
 * The hours of the last text come from `CANCEL_HOURS`, put in once when the module loads. Titles
 * serve as React keys below, so they must differ from one another.
 */
const POINTS = [
  {
    Icon: Icons.CheckShieldIcon,
    title: 'Private visits by the hour',
    text: 'No one else at the spot during your booked time!',
  },
  {
    Icon: Icons.ClockOutlineIcon,
    title: '30 min buffers between visits',
    text: "You won't run into other guests when coming or going.",
  },
  {
    Icon: Icons.EditCalendarIcon,
    title: 'Flexible bookings',
    text: `Cancel with full refund until ${CANCEL_HOURS} hours before visit`,
  },
];

/**
 * Stateless, so that `HelpLink` alone decides when it shows; the sheet's own close and the button
 * end in the same `onClose`.
 */
const CheckoutHelpModal = ({ present, onClose }: SheetProps) => (
  <CommonModal
    title="How Fennock works"
    headerType={ModalHeaderStyle.Simple}
    present={present}
    onClose={onClose}
    bodyStyle={styles.card}
    containerStyle={styles.content}
  >
    <ModalBody>
      <View style={styles.points}>
        {POINTS.map(({ Icon, title, text }) => (
          <IconTitleDescription key={title}>
            <Icon size={24} color={Palette.alertSuccess500} />
            <SemiBoldP>{title}</SemiBoldP>
            <RegularP numberOfLines={2}>{text}</RegularP>
          </IconTitleDescription>
        ))}
      </View>
      <WideButton size="default" title="Ok, got it" onPress={onClose} />
    </ModalBody>
  </CommonModal>
);

/** Explains how bookings work, and lets the server know that this guest has been told. */
export const HelpLink = () => {
  const { user } = useGetUser();
  const { updateUser } = useUpdateUser();
  const { run } = useOneAtATime(crashlyticsError);
  const [open, setOpen] = useState(false);

  const showHelp = () => {
    // Comes first and without a condition, so a signed-out guest, or one whose update fails, can
    // still read the help.
    setOpen(true);
    // With no user loaded there is no id to update, so nothing is sent. Once the user carries the
    // flag, later presses just open the sheet. `void` marks that the promise is deliberately not
    // awaited.
    if (user && !user.checkoutHelpModalOpened)
      void run(() => updateUser({ variables: { id: user.id, checkoutHelpModalOpened: true } }));
  };

  return (
    <>
      <Row onPress={showHelp} hitSlop={10} margin={{ top: 8, bottom: 24 }} style={styles.link}>
        <Icons.InfoCircleIcon size={20} />
        <DashedText>
          <RegularP>How do bookings work?</RegularP>
        </DashedText>
      </Row>
      <CheckoutHelpModal present={open} onClose={() => setOpen(false)} />
    </>
  );
};

const styles = StyleSheet.create({
  card: { margin: 16, padding: 16, borderRadius: 8 },
  content: { padding: 0, paddingTop: 24 },
  points: { gap: 16, marginBottom: 24 },
  link: { gap: 8 },
});
