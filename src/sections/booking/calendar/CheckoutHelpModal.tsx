/*
 * Explains bookings in three icon-and-text points on a sheet with one button to close it. It keeps
 * no state: the caller decides through `present` whether the sheet shows, and both the sheet's own
 * close and the "Ok, got it" button report through the same `onClose`, so the caller has to turn
 * `present` off there.
 */
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { WideButton } from '@/ui/buttons/WideButton';
import { IconTitleDescription } from '@/ui/rows/IconTitleDescription';
import { CommonModal, ModalBody } from '@/ui/sheet/CommonModal';
import { ModalHeaderStyle } from '@/ui/sheet/ModalHeaderStyle';
import { RegularP, SemiBoldP } from '@/ui/text/variants';

interface CheckoutHelpModalProps {
  present: boolean;
  onClose: () => void;
}

/**
 * The title is also the React key of its row, so no two points may share one. The text is given at
 * most two lines, which limits how long it can be.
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
    text: 'Cancel with full refund until 2 hours before visit',
  },
];

/**
 * Reads `styles`, a const declared further down; that works because the read happens on render,
 * after the whole module has run.
 */
export const CheckoutHelpModal = ({ present, onClose }: CheckoutHelpModalProps) => (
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

const styles = StyleSheet.create({
  card: { margin: 16, padding: 16, borderRadius: 8 },
  content: { padding: 0, paddingTop: 24 },
  points: { gap: 16, marginBottom: 24 },
});
