import { StyleSheet, View } from 'react-native';

const BLUE = '#226DFF';

/** Lies over an item that is under way, that far from its top. */
export const CurrentTimeLine = ({ offset }: { offset: number }) =>
  offset > 0 && (
    <View pointerEvents="none" style={[styles.mark, { top: offset - 3 }]}>
      <View style={styles.dot} />
      <View style={styles.line} />
    </View>
  );

const styles = StyleSheet.create({
  mark: { position: 'absolute', zIndex: 1, left: -3, right: 0, flexDirection: 'row', alignItems: 'center' },
  dot: { width: 7, height: 7, borderRadius: 3.5, backgroundColor: BLUE },
  line: { flex: 1, height: 1, backgroundColor: BLUE },
});
