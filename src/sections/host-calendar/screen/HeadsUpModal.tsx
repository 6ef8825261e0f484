/*
 * Tells the host that existing bookings stay when time is blocked. It holds no state: present and
 * onClose come from useHeadsUp by way of SpotCalendar, which opens it when a visit overlaps the
 * changed block.
 */
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import type { SheetProps } from '@/ui/sheet/CommonModal';
import { InfoSheet } from '@/ui/sheet/InfoSheet';
import { RegularP } from '@/ui/text/variants';

export const HeadsUpModal = (sheet: SheetProps) => (
  <InfoSheet {...sheet} title="Heads up" buttonTitle="Ok, continue">
    <View style={styles.text}>
      <Icons.InfoCircleIcon size={24} color={Palette.deepGray} />
      <RegularP flex={1}>
        This will apply to future bookings only. Existing bookings during this time will not be canceled.
      </RegularP>
    </View>
  </InfoSheet>
);

const styles = StyleSheet.create({
  text: { flexDirection: 'row', gap: 12, marginBottom: 24 },
});
