/*
 * Shows the rating and the number of reviews of a spot above the menu for their order. A chosen
 * order is passed up and not kept here. A missing rating or count is shown as 0, and only a count
 * of 1 takes the singular: 7 gives "(7 Reviews)".
 */
import { StyleSheet, View } from 'react-native';
import type { Spot } from '@/data/operations/records';
import { roundRating } from '@/data/rules/formats';
import type { SortBy } from '@/data/schema/enumerations';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { PageTitle } from '@/ui/text/PageTitle';
import { ReviewsSorting } from './ReviewsSorting';

interface ReviewsHeaderProps {
  spot: Spot;
  sortBy: SortBy;
  onSort: (by: SortBy) => void;
  /**
   * When given, the title row can be pressed and ends in a chevron.
   */
  onPress?: () => void;
}

export const ReviewsHeader = ({
  spot: { rating, reviewsCount },
  sortBy,
  onSort,
  onPress,
}: ReviewsHeaderProps) => (
  <View style={styles.header}>
    <Row self="stretch" onPress={onPress} style={styles.title}>
      <Icons.StarIcon size={32} color={Palette.alertWarning500} />
      <PageTitle flex={1}>
        {roundRating(rating ?? 0)} ({reviewsCount ?? 0} {reviewsCount === 1 ? 'Review' : 'Reviews'})
      </PageTitle>
      {onPress && <Icons.ChevronRightIcon size={24} color={Palette.softGray} />}
    </Row>
    <ReviewsSorting current={sortBy} onSelect={onSort} />
  </View>
);

const styles = StyleSheet.create({ header: { gap: 16, paddingBottom: 24 }, title: { gap: 8 } });
