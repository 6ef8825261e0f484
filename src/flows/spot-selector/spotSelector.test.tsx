/*
 * Checks the selector together with the real modal provider: it is hidden for a single spot, and a
 * pick in the sheet closes the sheet and changes the card.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { finishDelays } from '@/ui/sheet/afterDelay';
import { MultiModalProvider } from '../named-modals/MultiModalProvider';
import { SpotsSelector } from './SpotsSelector';

const SPOTS = [
  { id: '1', title: 'Meadow' },
  { id: '2', title: 'Cedar yard' },
];

/**
 * Plays the parent that owns the choice. The state outlives a rerender, so Meadow is still current
 * when the second spot arrives.
 */
const Screen = ({ spots }: { spots: typeof SPOTS }) => {
  const [spot, setSpot] = useState(spots[0]);
  return <SpotsSelector spots={spots} currentSpot={spot} setCurrentSpot={setSpot} />;
};

test('a host of several spots chooses among them', () => {
  const { rerender } = render(<Screen spots={SPOTS.slice(0, 1)} />, { wrapper: MultiModalProvider });
  expect(screen.queryByText('Meadow')).toBeNull();

  rerender(<Screen spots={SPOTS} />);
  fireEvent.press(screen.getByText('Meadow'));
  fireEvent.press(screen.getByText('Cedar yard'));
  // Runs the sheet's pending delays, so that the checks below see it closed.
  act(finishDelays);
  expect(screen.queryByText('Select spot')).toBeNull();
  expect(screen.getByText('Cedar yard')).toBeTruthy();
  expect(screen.queryByText('Meadow')).toBeNull();
});
