/*
 * Fills the left slot of `TitleHeader` with a cross and its middle with the title. The cross goes
 * through `leaveScreen`, so the screen's `onBackHandler` runs first and `manualBack` can hold back
 * `goBack`; `titleOf` picks the heading from its three sources.
 */
import { StyleSheet } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { IconButton } from '@/ui/buttons/IconButton';
import { pressedInARow } from '@/platform/early-presses';
import { SemiBoldP } from '@/ui/text/variants';
import { leaveScreen, TitleHeader, type TitleHeaderProps, titleOf } from './TitleHeader';

/** A cross and a large title. */
export const CloseTitleHeader = (props: TitleHeaderProps) => (
  <TitleHeader
    {...props}
    left={
      <IconButton ref={pressedInARow} aria-label="Close" onPress={() => leaveScreen(props)}>
        <Icons.CloseIcon size={24} color={Palette.deepGray} />
      </IconButton>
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
