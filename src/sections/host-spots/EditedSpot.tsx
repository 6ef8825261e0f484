import type { ReactNode } from 'react';
import { type HostSpot, useSpotToEdit } from '@/data/operations/spots/hostSpots';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailure } from '@/ui/feedback/LoadFailure';

interface EditedSpotProps {
  id: string;
  children: (spot: HostSpot) => ReactNode;
}

/**
 * Waits for a spot's record before a form is filled from it: blanks of a shorter one would be saved over what the host
 * has told.
 */
export const EditedSpot = ({ id, children }: EditedSpotProps) => {
  const { spot, error, refetch } = useSpotToEdit(id);
  if (spot) return children(spot);
  if (!error) return <Loader />;
  return <LoadFailure text="Your spot couldn’t be loaded." onRetryPress={refetch} />;
};
