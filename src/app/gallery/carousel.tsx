/*
 * Shows three carousels filled with numbered, coloured pages, one for each kind of indicator. The
 * first and last keep their position to themselves, while the middle one follows the index held
 * here, which the Back and Next buttons change.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Palette } from '@/palette';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { Carousel } from '@/ui/carousel/Carousel';
import { Row } from '@/ui/layout/Row';
import { SemiBoldM2 } from '@/ui/text/variants';

const colors = [Palette.primaryGreen300, Palette.secondaryBlue500, Palette.alertWarning600];

/**
 * The remainder repeats the colours: the fourth page has index 3, and 3 % 3 is 0, so it gets the
 * first colour again. The divisor has to match the length of colors.
 */
const pagesOf = (count: number) =>
  Array.from({ length: count }, (_, page) => (
    <View key={page} style={[styles.picture, { backgroundColor: colors[page % 3] }]}>
      <SemiBoldM2 color="white">{page + 1}</SemiBoldM2>
    </View>
  ));

/** The carousel with each of its indicators. */
export const Page = () => {
  // Counts from zero. With five pages the last index is 4, where Next is disabled, as Back is at
  // 0; change pagesOf(5) and that limit together.
  const [index, setIndex] = useState(0);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <SemiBoldM2>Dots over the pages</SemiBoldM2>
      <Carousel>{pagesOf(20)}</Carousel>
      <SemiBoldM2>Dots under the pages, moved by buttons</SemiBoldM2>
      <Carousel
        pagination="outside-dots"
        manualScroll
        disableScroll
        index={index}
        setCurrentIndex={setIndex}
        style={styles.withDots}
      >
        {pagesOf(5)}
      </Carousel>
      <Row style={styles.row}>
        <SecondaryButton title="Back" disabled={index === 0} onPress={() => setIndex(index - 1)} />
        <SecondaryButton title="Next" disabled={index === 4} onPress={() => setIndex(index + 1)} />
      </Row>
      <SemiBoldM2>Counter, from the third page on</SemiBoldM2>
      <Carousel pagination="counter" index={2}>
        {pagesOf(12)}
      </Carousel>
    </ScrollView>
  );
};

/**
 * The 180 of withDots leaves 30 beyond a picture's 150 for the dots beneath.
 */
const styles = StyleSheet.create({
  page: { gap: 12, padding: 16 },
  picture: { height: 150, alignItems: 'center', justifyContent: 'center' },
  withDots: { height: 180 },
  row: { gap: 12 },
});
