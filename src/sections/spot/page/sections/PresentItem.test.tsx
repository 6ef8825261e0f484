/*
 * Checks the text and colour of a distraction row for different answers, and the cases in which
 * the row is left out.
 */
import { render, screen } from '@testing-library/react-native';
import { Palette } from '@/palette';
import { PresentItem } from './PresentItem';

const { alertError500, alertSuccess500, deepGray } = Palette;

// The same answer can be good or bad: "No" is green for people but red for a private entry.
// Outside the distraction test the answer is gray.
test.each([
  ['dogs', { dogsPresent: 'YES_CANNOT_CHANGE' }, true, 'Yes (always)', alertError500],
  ['people', { peoplePresent: 'NO' }, true, 'No', alertSuccess500],
  ['entry', { privateEntry: 'NO' }, true, 'No', alertError500],
  ['entry', { privateEntry: 'YES' }, true, 'Yes', alertSuccess500],
  ['dogs', { dogsPresent: 'YES' }, false, 'Yes', deepGray],
  ['dogs', { dogsPresent: null }, true, 'No information provided', Palette.darkGray],
  ['dogs', { dogsPresent: null }, false, null, null],
  ['entry', { privateEntry: null }, true, null, null],
] as const)('the row for %s with %j (%s) says "%s"', (type, answers, isDistractionTest, text, color) => {
  render(
    <PresentItem
      spot={{ id: '1', ...answers }}
      type={type}
      isDistractionTest={isDistractionTest}
      onInfoPress={jest.fn()}
    />,
  );
  // A null text stands for a row that must render nothing at all.
  if (text) expect(screen.getByText(text)).toHaveStyle({ color });
  else expect(screen.toJSON()).toBeNull();
});
