import { useState } from 'react';
import { UUID } from '@/data/client/storageKeys';
import { useGetUser, useUpdateUser } from '@/data/operations/people/currentUser';
import { useViewPlaymatesMobile } from '@/data/test-groups/exposures';
import { storeTestGroups } from '@/data/test-groups/groups';
import { useTestGroupsContext } from '@/data/test-groups/TestGroupsProvider';
import { store } from '@/platform/store';
import { useDraw } from './useDraw';

export const PLAYMATES_TEST = 'appPlaymatesMobile';
/** Stored at the first start after installation. */
const FIRST_RUN = 'playmates';

const ignore = () => undefined;

/** The test group that decides on the "Playmates" tab. New guests get theirs here, once. */
export const usePlaymatesGroup = () => {
  const { user } = useGetUser();
  const { updateUser } = useUpdateUser();
  const { viewPlaymatesMobile } = useViewPlaymatesMobile();
  const testGroups = useTestGroupsContext();
  const known = user?.testGroups?.[PLAYMATES_TEST];
  /** Whoever signs in afterwards goes by their own record. */
  const [drawn, setDrawn] = useState<{ userId: string | undefined; group: boolean }>();

  const drawing = useDraw([PLAYMATES_TEST], async ([answer]) => {
    if (typeof known === 'boolean') await storeTestGroups({ [PLAYMATES_TEST]: known });
    const isNewGuest =
      typeof known !== 'boolean' &&
      !user?.dogs?.length &&
      !user?.reservations?.length &&
      (await store.getItem(FIRST_RUN));
    if (!isNewGuest || !answer?.probability) return testGroups?.updateAsyncStorage();

    // The percentage only switches this test off or forces its group: in between, each half gets its own.
    const group = answer.probability === 100 || Math.random() < 0.5;
    setDrawn({ userId: user?.id, group });
    const sessionUuid = await store.getItem(UUID);
    viewPlaymatesMobile({ variables: { testGroup: group, sessionUuid } }).catch(ignore);
    await store.removeItem(FIRST_RUN);
    await storeTestGroups({ [PLAYMATES_TEST]: group });
    if (!user?.id) return testGroups?.updateAsyncStorage();
    updateUser({ variables: { id: user.id, testGroups: [PLAYMATES_TEST, String(group)] } }).catch(ignore);
  });

  return { group: drawn && drawn.userId === user?.id ? drawn.group : known, drawing };
};
