import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MediumP, RegularP } from '@/ui/text/variants';

/** Three lines of text and a little more. */
const SHORT_HEIGHT = 72.5;

/** The first lines of a long comment, and the rest on demand. */
export const PreviewComment = ({ text }: { text?: string | null }) => {
  const [isLong, setIsLong] = useState(false);
  const [opened, setOpened] = useState(false);
  return (
    <View>
      <RegularP numberOfLines={opened ? undefined : 3}>{text}</RegularP>
      {isLong && !opened && (
        <MediumP align="right" color="primaryGreen500" onPress={() => setOpened(true)}>
          read more
        </MediumP>
      )}
      {/* The whole text, to be measured only. */}
      <View
        aria-hidden
        onLayout={({ nativeEvent }) => setIsLong(nativeEvent.layout.height > SHORT_HEIGHT)}
        style={styles.measured}
      >
        <RegularP>{text}</RegularP>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  measured: { position: 'absolute', left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
});
