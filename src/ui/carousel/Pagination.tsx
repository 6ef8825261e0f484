/*
 * Chooses how a carousel shows its position: not at all, by dots or by a counter. The page number
 * and count come from the owner, and nothing is kept here.
 */
import { StyleSheet, View } from 'react-native';
import { Palette } from '@/palette';
import { MediumP } from '../text/variants';
import { Dots } from './Dots';

export type PaginationKind = 'inner-dots' | 'outside-dots' | 'counter' | 'none';

interface PaginationProps {
  count: number;
  active: number;
  pagination: PaginationKind;
  /**
   * Matters to the dots alone; the counter looks the same either way.
   */
  still: boolean;
}

export const Pagination = ({ count, active, pagination, still }: PaginationProps) => {
  if (pagination === 'none') return null;
  if (pagination !== 'counter') {
    return <Dots count={count} active={active} outside={pagination === 'outside-dots'} still={still} />;
  }
  // `active` counts from 0, so page 2 of 12 reads "3 of 12".
  return (
    <View style={styles.counter}>
      <MediumP color="white">{`${active + 1} of ${count}`}</MediumP>
    </View>
  );
};

/**
 * The counter lies over the pages, and without `pointerEvents: 'none'` it would catch touches
 * meant for them.
 */
const styles = StyleSheet.create({
  counter: {
    position: 'absolute',
    zIndex: 2,
    bottom: 8,
    alignSelf: 'center',
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 6,
    backgroundColor: Palette.darkGray,
    pointerEvents: 'none',
  },
});
