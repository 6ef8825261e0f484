import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { handled } from '@/data/client/handled';
import { refetch } from '@/data/client/refetch';
import { READ_AGAIN } from '@/data/operations/readAgain';
import { findDraft, readHostSpots } from '@/data/operations/spots/hostSpots';
import { useUpdateSpot } from '@/data/operations/spots/updateSpot';

/**
 * The unpublished spot that the screen works on: the given one, else one that the host has already, else a new one.
 * Once found it stays the same.
 */
export const useDraft = (known?: string) => {
  const [id, setId] = useState(known);
  /** Whether it was there before; open until the host's spots are known. */
  const [isNew, setIsNew] = useState(known ? false : undefined);
  const [failed, setFailed] = useState(false);
  const { updateSpot } = useUpdateSpot();
  const making = useRef<Promise<string>>(undefined);
  const [isMaking, setIsMaking] = useState(false);

  const create = async () => {
    const draft = await updateSpot({ variables: { id: null } });
    void handled(readHostSpots());
    void refetch(READ_AGAIN.user);
    return draft.id;
  };

  /** One at a time, or each press would make a spot. */
  const settle = (find: () => Promise<string>) => {
    const settling = async () => {
      setIsMaking(true);
      try {
        const draftId = await find();
        setId(draftId);
        return draftId;
      } finally {
        making.current = undefined;
        setIsMaking(false);
      }
    };
    making.current ??= settling();
    return making.current;
  };

  const begin = (found: { id: string } | undefined) => {
    setId(found?.id);
    setIsNew(!found);
    if (!found) void handled(settle(create));
  };
  const look = () => void findDraft().then(begin, () => setFailed(true));
  const lookAtOpening = useEffectEvent(look);
  useEffect(() => {
    if (!known) lookAtOpening();
  }, [known]);

  return {
    id,
    isNew,
    isMaking,
    failed,
    lookAgain: () => {
      setFailed(false);
      look();
    },
    /** Where there is none yet, an earlier one may have been made although its answer got lost. */
    getId: async () => id ?? settle(async () => (await findDraft())?.id ?? create()),
  };
};
