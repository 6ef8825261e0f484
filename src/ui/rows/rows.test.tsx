/*
 * Checks which pills a menu row shows for given counts, and that a row with positional children
 * keeps them in their slots.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { IconTitleDescription } from './IconTitleDescription';
import { ItemBadge } from './ItemBadge';

test.each([
  [{ allSpots: 3, spotsBadge: 0 }, ['0 Active']],
  [{ allSpots: 3, spotsBadge: 2, badge: 5 }, ['5', '2 Active']],
  [{ allSpots: 1, spotsBadge: 1 }, ['Active']],
  [{ allSpots: 1, spotsBadge: 0 }, ['Inactive']],
  [{ allSpots: 0, badge: 0 }, []],
])('a menu row with %j says %j', (counts, pills) => {
  render(<ItemBadge icon={null} title="Calendar" onPress={jest.fn()} {...counts} />);
  // Matches every text that isn't empty, in order, so an unwanted pill or a stray "0" fails the
  // comparison too.
  const texts = screen.getAllByText(/./).map(({ props }) => props.children);
  expect(texts).toEqual(['Calendar', ...pills]);
  expect(screen.getByTestId('CalendarItem')).toBeOnTheScreen();
});

test('an absent child leaves the others in their places', () => {
  render(
    <IconTitleDescription>
      <Text>icon</Text>
      {null}
      <Text>description</Text>
      <Text>more</Text>
    </IconTitleDescription>,
  );
  const [icon, description, more] = screen.getAllByText(/./);
  // Both descriptions share one column. Had the null been dropped, the first would stand in the
  // title's own view instead.
  expect(description?.parent?.parent).toBe(more?.parent?.parent);
  expect(icon?.parent?.parent).not.toBe(more?.parent?.parent);
});
