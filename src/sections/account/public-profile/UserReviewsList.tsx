/*
 * Shows the reviews of one person, split by who wrote them. Both review counts go through
 * `reviewsView`, which yields the title, whether there are tabs and the tab to begin with, or
 * nothing, in which case no list is mounted. The current tab then picks one of two small
 * components, each with its own query, rating and count, and both draw through
 * `CommonReviewsList`.
 */
import { useState } from 'react';
import type { Person } from '@/data/operations/records';
import { useReviewsFromGuests, useReviewsFromHosts } from '@/data/operations/reviews/reviewsOfUser';
import { Divider } from '@/ui/layout/Divider';
import { PageTitle } from '@/ui/text/PageTitle';
import { CommonReviewsList } from './CommonReviewsList';
import { type ReviewsTab, reviewsView } from './publicProfile';
import { ReviewsTabs } from './ReviewsTabs';

interface ListProps {
  user: Person;
  openRoamcardModal: () => void;
}

/**
 * Shared by both queries, so either list begins with three reviews from the start.
 */
const FIRST_PAGE = { limit: 3, offset: 0 };

/** What guests wrote about a host. */
const GuestList = ({ user, openRoamcardModal }: ListProps) => (
  <CommonReviewsList
    pages={useReviewsFromGuests({ id: user.id, ...FIRST_PAGE })}
    rating={user.ratingFromGuests}
    count={user.reviewsFromGuestsCount}
    showReplies
    openRoamcardModal={openRoamcardModal}
  />
);

/** What hosts wrote about a guest. */
const HostList = ({ user, openRoamcardModal }: ListProps) => (
  <CommonReviewsList
    pages={useReviewsFromHosts({ id: user.id, ...FIRST_PAGE })}
    rating={user.rating}
    count={user.reviewsCount}
    showReplies={false}
    openRoamcardModal={openRoamcardModal}
  />
);

/** The reviews of a person; a host's conversation begins with those by hosts. */
export const UserReviewsList = ({ fromMessages, ...list }: ListProps & { fromMessages?: boolean }) => {
  // Stays undefined until a tab is pressed, so the first tab keeps following the counts and
  // `fromMessages` until then.
  const [chosenTab, setChosenTab] = useState<ReviewsTab>();
  const view = reviewsView(list.user, fromMessages);
  if (!view) return null;
  const currentTab = chosenTab ?? view.firstTab;
  // Each list calls its own hook, so switching swaps the whole component instead of calling a hook
  // conditionally, and just the shown side runs its query.
  const List = currentTab === 'fromHosts' ? HostList : GuestList;
  return (
    <>
      <PageTitle margin={{ top: 24, bottom: 16 }}>{view.title}</PageTitle>
      <ReviewsTabs currentTab={currentTab} onTabPress={setChosenTab} show={view.hasTabs} />
      <List {...list} />
      <Divider margin={{ top: 24 }} />
    </>
  );
};
