/*
 * Tests the host's view of a guest's answers and the collapsible section that holds them. The
 * first test relies on the section starting closed, the second on its being steered from outside
 * as well as by its header.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Colapseable } from '@/ui/layout/Colapseable';
import { AdditionalFeedback } from './AdditionalFeedback';

test('the host hears of an encounter at once and of the other answers on demand', () => {
  render(<AdditionalFeedback review={{ id: '1', dogsEncounters: 'YES', peopleEncounters: 'NO' }} />);
  expect(screen.getByText('Unexpected dog encounter reported')).toBeOnTheScreen();
  expect(screen.getByText('No comment provided by guest')).toBeOnTheScreen();
  expect(screen.queryByText('Unexpected people encounter reported')).toBeNull();

  expect(screen.queryByText('Other dogs')).toBeNull();
  fireEvent.press(screen.getByText('Additional feedback'));
  // The review answers none of the five questions in the section, so each shows a dash. The two
  // encounters have no row there and don't add to the count.
  expect(screen.getAllByText('-')).toHaveLength(5);
});

test('a section opens and closes with its owner, and by its header in between', () => {
  const section = (expanded: boolean) => (
    <Colapseable title="Title" expanded={expanded}>
      <Text>Content</Text>
    </Colapseable>
  );
  // A function, because the tree has to be searched again after each change.
  const isOpen = () => !!screen.queryByText('Content');
  render(section(false));
  expect(isOpen()).toBe(false);
  screen.rerender(section(true));
  expect(isOpen()).toBe(true);
  // The expanded prop is still true here: a press closes the section without the owner's doing.
  fireEvent.press(screen.getByText('Title'));
  expect(isOpen()).toBe(false);
});
