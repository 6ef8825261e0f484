/*
 * Draws a round mark: a grey outline while unchecked, a filled circle with a white tick once
 * checked. The radius of 16 is half of the 32 point side, which makes it a circle.
 */
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';

export const Check = ({ checked }: { checked: boolean }) => (
  <View style={[styles.circle, checked && styles.checked]}>
    {checked && <Icons.CheckIcon size={24} color={Palette.white} />}
  </View>
);

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: Palette.softGray,
  },
  checked: { borderColor: Palette.alertSuccess500, backgroundColor: Palette.alertSuccess500 },
});
