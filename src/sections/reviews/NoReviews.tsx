/*
 * Explains why a spot has no reviews, with one text for spots that had guests and another for
 * those never visited.
 */
import type { Spot } from '@/data/operations/records';
import { dayjs } from '@/data/rules/dayjs';
import { PageTitle } from '@/ui/text/PageTitle';
import { RegularP } from '@/ui/text/variants';

export const NoReviews = ({ spot: { guestNumber, publishedAt } }: { spot: Spot }) => {
  // dayjs reads undefined as now but null as an invalid date, which would print "Invalid Date";
  // hence the conversion.
  const published = dayjs(publishedAt ?? undefined).format('MMMM D, YYYY');
  return (
    <>
      <PageTitle margin={{ bottom: 24 }}>No reviews yet</PageTitle>
      <RegularP>
        {guestNumber
          ? 'This spot hasn’t gotten any reviews by guests.'
          : `This spot hasn’t gotten any visit since it was published (${published}), so there are no reviews by guests.`}
      </RegularP>
    </>
  );
};
