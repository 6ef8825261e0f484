/*
 * Sets a StarLine beside the number of reviews in brackets; as no press handler is passed, the
 * stars are for reading and don't act as buttons.
 */
import { Row } from '../layout/Row';
import { RegularP } from '../text/variants';
import { StarLine } from './StarLine';

interface StarLineReviewCountProps {
  rating?: number | null;
  reviewsCount: number;
}

export const StarLineReviewCount = ({ rating, reviewsCount }: StarLineReviewCountProps) => (
  <Row>
    <StarLine rating={rating} />
    <RegularP color="mediumGray" margin={{ left: 8 }}>
      ({reviewsCount ?? 0})
    </RegularP>
  </Row>
);
