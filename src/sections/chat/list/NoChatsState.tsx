/*
 * Fills the place of an empty conversation list with an icon and two lines of text.
 */
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { RegularP, SemiBoldP } from '@/ui/text/variants';

export const NoChatsState = ({ isHosting }: { isHosting: boolean }) => (
  <View style={[styles.block, isHosting ? styles.top : styles.middle]}>
    <Icons.ChatBubbleOutlineIcon size={32} color={Palette.lightGray} />
    <SemiBoldP align="center">No active conversations</SemiBoldP>
    <RegularP align="center" color="mediumGray">
      When you have chat messages they’ll appear here.
    </RegularP>
  </View>
);

/**
 * `middle` has to grow, because without spare height there is nothing to centre in; `top` keeps a
 * fixed distance of 32 instead.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 8 },
  top: { paddingTop: 32 },
  middle: { flexGrow: 1, justifyContent: 'center' },
});
