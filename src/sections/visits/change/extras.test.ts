/*
 * Checks how a spot's extras and the booked ones are merged for choosing, and split again for
 * sending.
 */
import { extrasToChoose, extrasToSend } from './extras';

const extra = (id: string, price: number, fromId: string | null = null) => ({ id, price, fromId });

const OFFERED = [extra('801', 3), extra('802', 8)];
/** The first one costs more by now, the second one is no longer offered. */
const BOOKED = [extra('1', 2, '801'), extra('2', 5, '803')];

test('booked extras keep their price, and stay when the spot drops them', () => {
  expect(extrasToChoose(OFFERED, BOOKED)).toEqual([
    extra('801', 2, '801'),
    extra('802', 8),
    extra('803', 5, '803'),
  ]);
});

// In the last row, 801 was booked as `1` and keeps that id; 802 is new and goes by the spot's.
test.each([
  [['801', '803'], ['1', '2'], []],
  [['803'], ['2'], []],
  [['802', '801'], ['1'], ['802']],
])('%j is sent as %j and %j', (chosen, existedExtraIds, newExtraIds) => {
  expect(extrasToSend(chosen, BOOKED)).toEqual({ existedExtraIds, newExtraIds });
});
