/*
 * Collects the host's highlights page by page into one growing list, starting on mount. A ref
 * holds the page to ask for next and guards against overlapping requests, while state holds what
 * the screen draws.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { QUERY_USER_COMMUNITY_POSTS } from '@/data/operations/people/communityPosts';
import useGetCommunityPosts from '@/data/operations/people/communityPosts';
import type { ResultOf } from '@/data/schema/graphql';

type Person = NonNullable<ResultOf<typeof QUERY_USER_COMMUNITY_POSTS>['me']>;
export type Highlight = NonNullable<Person['communities']>[number];

const PAGE_SIZE = 20;

/** The highlights loaded so far. `loadMore` asks for the next page unless the last one has come. */
export const useHighlights = () => {
  const { getCommunityPosts, loading } = useGetCommunityPosts();
  const [highlights, setHighlights] = useState<readonly Highlight[]>();
  const [failed, setFailed] = useState(false);
  // A ref changes at once, so two calls before the next render can't both ask for the same page.
  const next = useRef<{ page: number; isAsked?: boolean; hasEnded?: boolean }>({ page: 1 });

  const loadMore = async () => {
    const { page, isAsked, hasEnded } = next.current;
    if (isAsked || hasEnded) return;
    next.current.isAsked = true;
    setFailed(false);
    try {
      const { data, error } = await getCommunityPosts({ variables: { page, limit: PAGE_SIZE } });
      if (error) throw error;
      const posts = data?.me?.communities ?? [];
      setHighlights((before = []) => [...before, ...posts]);
      // A short page is the last: 20 and then 5 ends it. Exactly 40 highlights take a third, empty
      // page to find out.
      next.current = { page: page + 1, hasEnded: posts.length < PAGE_SIZE };
    } catch {
      // Keeps the page number and drops `isAsked`, so the next call asks for the same page again.
      next.current = { page };
      setFailed(true);
    }
  };

  // The effect event lets the effect run once, though `loadMore` is new at each render.
  const loadFirst = useEffectEvent(() => void loadMore());
  useEffect(() => loadFirst(), []);

  return { highlights, loading, failed, loadMore: () => void loadMore() };
};
