import { StyleSheet, View } from 'react-native';
import { PopupMenu } from '@/ui/popup/PopupMenu';
import { RegularP, SemiBoldM2 } from '@/ui/text/variants';

const menu = (anchor: string) => (
  <PopupMenu width={200} anchor={<RegularP>{anchor}</RegularP>}>
    {(close) => (
      <RegularP onPress={close} style={styles.entry}>
        Close the menu
      </RegularP>
    )}
  </PopupMenu>
);

/** A menu opens under its button, or over one in the lower half of the screen. */
export const Page = () => (
  <View style={styles.page}>
    <SemiBoldM2>PopupMenu</SemiBoldM2>
    {menu('At the top left')}
    <View style={styles.bottom}>{menu('At the bottom right')}</View>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, gap: 16, padding: 16 },
  bottom: { marginTop: 'auto', alignSelf: 'flex-end' },
  entry: { padding: 16 },
});
