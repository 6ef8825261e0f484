/*
 * Holds the answers of the publishing form and turns them into updates of the draft spot. The
 * answers start from the record; once the address is complete and the draft has an id, the address
 * is saved ahead of the rest. A press on publish checks for gaps and for the terms, asks the draft
 * for its id, sends the answers in one update and then leaves for the dashboard. Photos get their
 * spot through the same draft.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { HostScreenProps } from '@/app/routes/screenProps';
import { graphqlErrorString } from '@/data/client/errors';
import { handled } from '@/data/client/handled';
import { DONE_FOR_GOOD, showError, useOneAtATime } from '@/data/client/useOneAtATime';
import { useGetUser, useUpdateUser } from '@/data/operations/people/currentUser';
import { type HostSpot, readHostSpots } from '@/data/operations/spots/hostSpots';
import { useUpdateSpot } from '@/data/operations/spots/updateSpot';
import { showErrorDevEnv } from '@/data/rules/showErrorDevEnv';
import { useSaving } from '@/flows/flash-messages/useSaving';
import { leadOn } from '@/flows/navigation/leadOn';
import { openDashboard } from '../openDashboard';
import { reportPublished } from './reportPublished';
import { acresOf, type SizeChoice, sizeChoiceOf } from './size';
import { useAddress } from './useAddress';
import type { useDraft } from './useDraft';
import { useTerms } from './useTerms';

/** What a spot can't be published without. */
export type Gap = 'address' | 'fence' | 'size';

interface PublishFormOptions {
  draft: ReturnType<typeof useDraft>;
  /** The draft as it was at the opening; none of a new one. */
  record: HostSpot | undefined;
  photosCount: number;
  navigation: HostScreenProps<'PublishSpot'>['navigation'];
  scrollTo: (gap: Gap) => void;
}

/** What a host tells of a new spot, and the button that puts it into the search. */
export const usePublishForm = ({ draft, record, photosCount, navigation, scrollTo }: PublishFormOptions) => {
  const { user } = useGetUser();
  const address = useAddress(record);
  // Read from the record at the first render only, so a record that is fetched again doesn't
  // overwrite what the host has entered.
  const [size, setSize] = useState<SizeChoice>(() => sizeChoiceOf(record?.size));
  const [enclosureType, setEnclosureType] = useState<string | null>(record?.enclosureType ?? null);
  const [presence, setPresence] = useState({
    // An unanswered one isn't sent.
    dogsPresent: record?.dogsPresent ?? undefined,
    domesticAnimalsPresent: record?.domesticAnimalsPresent ?? undefined,
    peoplePresent: record?.peoplePresent ?? undefined,
  });
  const [agreed, setAgreed] = useTerms();
  /** As the last press found them. */
  const [gaps, setGaps] = useState<readonly Gap[]>([]);
  const [loadingPhotos, setLoadingPhotos] = useState(false);

  const { updateSpot } = useUpdateSpot();
  const { updateUser } = useUpdateUser();
  const { busy, run, showFailure, closeFailure } = useSaving(
    'Something went wrong! Please, try again later.',
  );
  // The terms can be read before they are accepted.
  useEffect(() => navigation.addListener('blur', closeFailure), [navigation, closeFailure]);

  // The address is worth keeping as soon as it is complete.
  const savedId = address.sent && draft.id;
  const { busy: isSaving, run: runSaving } = useOneAtATime((error) =>
    showErrorDevEnv({ message: graphqlErrorString(error) }, 'The address is not saved yet'),
  );
  const saveAddress = useEffectEvent(() => {
    if (savedId && !busy) void runSaving(() => updateSpot({ variables: { id: savedId, ...address.sent } }));
  });
  // Runs when the address becomes complete, when the draft's id arrives and when the terms box
  // changes. A pin moved within a complete address leaves savedId as it is and saves nothing by
  // itself; publish sends the final point.
  useEffect(() => saveAddress(), [savedId, agreed]);

  // Both 0 for no size and NaN for an unreadable one are falsy, so either leaves the size question
  // open.
  const acres = acresOf(size);
  const answers = { address: address.sent, fence: enclosureType, size: acres };
  /** Leads to the first question that is still open; tells whether there is one. */
  const showGaps = (...questions: Gap[]) => {
    const open = questions.filter((question) => !answers[question]);
    setGaps(open);
    if (open[0]) scrollTo(open[0]);
    return open.length > 0;
  };

  // Fence and size are asked first, then the terms, then the address, and a press stops at the
  // first of these steps that is open.
  const publish = async () => {
    if (showGaps('fence', 'size')) return undefined;
    if (!user?.tosAgree && !agreed) return showFailure('Please accept our terms and services');
    if (showGaps('address')) return undefined;
    // May create a spot on the server, so it comes after the checks.
    const id = await draft.getId();
    if (user && !user.tosAgree) void updateUser({ variables: { id: user.id, tosAgree: true } });
    await updateSpot({
      variables: {
        id,
        ...address.sent,
        ...presence,
        publish: true,
        live: true,
        reservationDelayTime: 0,
        enclosureType: enclosureType?.toLowerCase(),
        size: acres,
      },
    });
    // Reached only when the update has succeeded: a rejected one throws out of publish before the
    // spots are read again, the screen is left and the event is reported.
    void handled(readHostSpots());
    leadOn(navigation, () => openDashboard({ spot: { id }, showLiveBanner: true }));
    reportPublished(id, photosCount);
    return DONE_FOR_GOOD;
  };

  return {
    address,
    size,
    setSize,
    enclosureType,
    setEnclosureType,
    presence,
    setPresence,
    asksForTerms: !user?.tosAgree,
    agreed,
    setAgreed: (checked: boolean) => {
      setAgreed(checked);
      closeFailure();
    },
    // A mark set by the last press disappears as soon as its question has an answer, without
    // another press.
    isMissing: (question: Gap) => gaps.includes(question) && !answers[question],
    loadingPhotos,
    setLoadingPhotos,
    /** For photos that are added before there is a draft. */
    findSpot: async () => {
      // A failure is shown here and becomes undefined, so the caller has to expect no spot.
      try {
        return { id: await draft.getId() };
      } catch (error) {
        await showError(error, () => showFailure(graphqlErrorString(error)));
        return undefined;
      }
    },
    publish: () => void run(publish),
    busy: busy || isSaving || loadingPhotos || address.isLookingUp || draft.isMaking,
  };
};

export type PublishForm = ReturnType<typeof usePublishForm>;
