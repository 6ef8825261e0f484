import { useEffect, useEffectEvent } from 'react';
import type { HostScreenProps } from '@/app/routes/screenProps';
import { crashlyticsLog } from '@/data/analytics/crashReports';
import { useOpeningReport } from '@/data/analytics/useOpeningReport';
import { useGetHostSpot } from '@/data/operations/spots/hostSpots';
import { unmountStack } from '@/flows/navigation/stacks';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { PublishFormView } from './PublishFormView';
import { useDraft } from './useDraft';

/** Makes a bookable spot of a host's draft, or of a new one. */
export const PublishSpotScreen = ({ route, navigation }: HostScreenProps<'PublishSpot'>) => {
  const { spot: known, firstSpot } = route.params ?? {};
  const draft = useDraft(known?.id);
  const { spot, loading, refetch } = useGetHostSpot(draft.id ?? '');

  useOpeningReport({ view: 'add_a_spot_view' });
  const open = useEffectEvent(() => {
    crashlyticsLog('Publish spot screen');
    // Whoever has no spot yet has no home to go back to.
    if (firstSpot) unmountStack(navigation, 'HostTabs');
  });
  useEffect(() => open(), []);

  if (draft.failed) {
    return <LoadFailure text="Your spots couldn’t be loaded." onRetryPress={draft.lookAgain} />;
  }
  // The form is filled once, from what the draft has already. A new one has nothing.
  if (!draft.isNew && !spot) {
    if (loading || draft.isNew === undefined) return <Loader />;
    return <LoadFailure text="Your spot couldn’t be loaded." onRetryPress={() => void refetch()} />;
  }
  return <PublishFormView draft={draft} spot={spot} navigation={navigation} />;
};
