import { graphql } from '@/data/schema/graphql';
import { useQueryOnDemand } from '../queryOnDemand';

export const QUERY_USER_COMMUNITY_POSTS = graphql(`
  query me($page: Int, $limit: Int) {
    me {
      id
      communities(page: $page, limit: $limit) {
        id firstname plural fromReview images createdAt dogsCount
      }
    }
  }
`);

/** A host's highlights, page by page; the caller keeps the pages. */
export default function useGetCommunityPosts() {
  const [getCommunityPosts, { loading }] = useQueryOnDemand(QUERY_USER_COMMUNITY_POSTS);
  return { getCommunityPosts, loading };
}
