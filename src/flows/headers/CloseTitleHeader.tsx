import { StyleSheet, TouchableOpacity } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { pressedInARow } from '@/platform/early-presses';
import { SemiBoldP } from '@/ui/text/variants';
import { leaveScreen, TitleHeader, type TitleHeaderProps, titleOf } from './TitleHeader';

/** A cross and a large title. */
export const CloseTitleHeader = (props: TitleHeaderProps) => (
  <TitleHeader
    {...props}
    left={
      <TouchableOpacity
        ref={pressedInARow}
        accessibilityRole="button"
        aria-label="Close"
        hitSlop={10}
        onPress={() => leaveScreen(props)}
      >
        <Icons.CloseIcon size={24} color={Palette.deepGray} />
      </TouchableOpacity>
    }
  >
    <SemiBoldP role="heading" align="center" style={styles.title}>
      {titleOf(props)}
    </SemiBoldP>
  </TitleHeader>
);

const styles = StyleSheet.create({
  title: { fontSize: 22 },
});
