import { useEffect, useEffectEvent, useState } from 'react';
import type { PlaymatesParams } from '@/app/routes/playmates';
import { graphqlClient } from '@/data/client/graphqlClient';
import { GET_DOG } from '@/data/operations/dogs/dogs';
import type { KnownPlaymate } from '@/data/operations/dogs/playmates';
import { afterDelay } from '@/ui/sheet/afterDelay';

/** The deck shows first. */
const BEFORE_MATCH = 500;

/** A match that a link tells of. Of its dog no more is known than anybody may read. */
export const useLinkedMatch = (
  params: PlaymatesParams['PlaymatesMatching'],
  isReady: boolean,
  onMatch: (dog: KnownPlaymate) => void,
) => {
  const { match = '', playmate_dog_id: id } = params ?? {};
  const [loading, setLoading] = useState(false);
  const report = useEffectEvent(onMatch);

  useEffect(() => {
    if (!isReady || !id || !['true', 'match'].includes(match)) return;
    let cancel = () => undefined as void;
    let isOver = false;
    const load = async () => {
      setLoading(true);
      const answer = await graphqlClient.query({ query: GET_DOG, variables: { id } }).catch(() => undefined);
      setLoading(false);
      const dog = answer?.data?.dog;
      if (dog && !isOver) cancel = afterDelay(BEFORE_MATCH, () => report(dog));
    };
    void load();
    return () => {
      isOver = true;
      cancel();
    };
    // The same link again brings new parameters.
  }, [params, isReady, id, match]);

  return loading;
};
