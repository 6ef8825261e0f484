/*
 * Runs the three steps that complete a spot which is already live: fence, size, photos. They share
 * one SpotState, which starts with both answers null; the first two steps fill it in and the last
 * one sends it. The spot from the route params goes to the Stepper and reaches the photos step as
 * a prop.
 */
import { useState } from 'react';
import type { HostScreenProps } from '@/app/routes/screenProps';
import type { SpotCreateParams } from '@/app/routes/spotCreate';
import { useOpeningReport } from '@/data/analytics/useOpeningReport';
import { Step } from '@/flows/stepper/Step';
import { Stepper } from '@/flows/stepper/Stepper';
import { LoaderScreen } from '@/ui/feedback/LoaderScreen';
import { AddSpotHeader } from './AddSpotHeader';
import { SelectSpotFenceScreen } from './SelectSpotFenceScreen';
import { SelectSpotPhotosScreen } from './SelectSpotPhotosScreen';
import { SelectSpotSizeScreen } from './SelectSpotSizeScreen';
import type { SpotState } from './spotState';

const TITLE = 'Complete your spot';
const NO_SPOT = { message: 'There is no spot to complete.' };

/** Completes a spot that has just gone live. */
export const AddSpotStepper = ({ route }: HostScreenProps<'AddSpotStepper', SpotCreateParams>) => {
  const spot = route.params?.spot;
  // Kept in state so that the stepper gets the same object on every render.
  const [initialState] = useState<SpotState>({ enclosureType: null, size: null });
  useOpeningReport({ log: `create spot ${String(spot?.id)}` });

  // Without a spot there is no id to update, so an error takes the place of the steps.
  if (!spot) return <LoaderScreen error={NO_SPOT} errorText="Spot can't be loaded" />;
  return (
    <Stepper initialState={initialState} CustomHeader={AddSpotHeader} spot={spot}>
      <Step id="fence" title={TITLE} component={SelectSpotFenceScreen} />
      <Step id="size" title={TITLE} component={SelectSpotSizeScreen} />
      <Step title={TITLE} component={SelectSpotPhotosScreen} />
    </Stepper>
  );
};
