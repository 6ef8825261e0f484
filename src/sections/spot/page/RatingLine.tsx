/*
 * Shows a spot's rating and a link to its reviews, or nothing when it has none.
 */
import type { Spot } from '@/app/routes';
import { roundRating } from '@/data/rules/formats';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { Dot } from '@/ui/marks/Dot';
import { MediumP, RegularP } from '@/ui/text/variants';
import { TouchableDashText } from '@/ui/touchables/TouchableDashText';

interface RatingLineProps {
  spot: Spot;
  onReviewsPress: () => void;
}

/**
 * The double negation matters: a bare 0 would be rendered as text, which React Native rejects
 * outside a Text. With reviews but no rating just the link is left, such as “1 review”.
 */
export const RatingLine = ({ spot: { rating, reviewsCount }, onReviewsPress }: RatingLineProps) =>
  !!reviewsCount && (
    <Row>
      {!!rating && (
        <>
          <Icons.StarIcon size={20} color={Palette.alertWarning500} />
          <MediumP margin={{ left: 4 }}>{roundRating(rating)}</MediumP>
          <Dot />
        </>
      )}
      <TouchableDashText onPress={onReviewsPress}>
        <RegularP>
          {reviewsCount} {reviewsCount === 1 ? 'review' : 'reviews'}
        </RegularP>
      </TouchableDashText>
    </Row>
  );
