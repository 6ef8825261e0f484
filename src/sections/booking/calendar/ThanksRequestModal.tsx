/*
 * Thanks the guest for a request and says that an answer will come by email. It sends nothing and
 * keeps no state: the caller shows it through `present`, and both the layer and the button report
 * through `onClose`.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { WideButton } from '@/ui/buttons/WideButton';
import { IconTitle } from '@/ui/rows/IconTitle';
import type { SheetProps } from '@/ui/sheet/CommonModal';
import { ModalLayer } from '@/ui/sheet/layer/ModalLayer';
import { RegularP, SemiBoldM2 } from '@/ui/text/variants';

export const ThanksRequestModal = ({ present, onClose }: SheetProps) => {
  // Added to the sheet's padding to keep the button clear of the system's area at the bottom: an
  // inset of 34 gives 50, none gives 16.
  const { bottom } = useSafeAreaInsets();
  return (
    <ModalLayer present={present} onClose={onClose}>
      <View style={[styles.sheet, { paddingBottom: 16 + bottom }]}>
        <IconTitle>
          <Icons.CheckmarkOutlineIcon color={Palette.alertSuccess500} />
          <SemiBoldM2>Thank you for your interest!</SemiBoldM2>
        </IconTitle>
        <RegularP style={styles.text}>
          We will follow up by email shortly. We typically respond within a couple of hours.
        </RegularP>
        <WideButton size="default" title="Ok, close" onPress={onClose} />
      </View>
    </ModalLayer>
  );
};

const styles = StyleSheet.create({
  sheet: { padding: 16, backgroundColor: Palette.white, borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  text: { marginVertical: 16 },
});
