/*
 * Draws one row of the visits list: the spot's picture and title, its host, and the day and hours
 * of the visit. The parent works out the label from the current time and passes it in, and
 * `statusOrRating` turns it into either stars or a status text. A press anywhere opens the visit,
 * except on "Write review", which opens the review instead.
 */
import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { RESERVATIONS_QUERY } from '@/data/operations/bookings/guestReservations';
import { type DisplayStatus, statusOrRating } from '@/data/rules/bookings/guestVisitStatus';
import { getReservationEndTime } from '@/data/rules/bookings/visitTimes';
import { formatDateWithTZ } from '@/data/rules/zonedDate';
import type { ResultOf } from '@/data/schema/graphql';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { StarLine } from '@/ui/badges/StarLine';
import { SpotImage } from '@/ui/images/SpotImage';
import { Row } from '@/ui/layout/Row';
import type { ColorName } from '@/ui/styles/colors';
import { MediumS1, RegularS1, SemiBoldP } from '@/ui/text/variants';

/**
 * Taken from the query's result, so a field the card needs must first be asked for in
 * `RESERVATIONS_QUERY`.
 */
export type ListedVisit = NonNullable<ResultOf<typeof RESERVATIONS_QUERY>['reservations']>[number];

interface VisitCardProps {
  item: ListedVisit;
  /** Of this moment: the card isn't drawn again while all that it is told stays the same. */
  label: DisplayStatus | null | undefined;
  /**
   * Both handlers have to keep their identity between renders, or `memo` saves nothing.
   */
  onPress: (visit: ListedVisit) => void;
  onReviewPress: (visit: ListedVisit) => void;
}

/** Of the status and of the spot's title. */
const COLORS: Partial<Record<DisplayStatus, [ColorName, ColorName]>> = {
  Upcoming: ['alertSuccess500', 'primaryGreen500'],
  Active: ['alertSuccess500', 'darkGray'],
  'Write review': ['alertSuccess500', 'darkGray'],
  Pending: ['alertWarning500', 'alertWarning500'],
};

/** One of the guest's visits, with the stars they gave it or else what became of it. */
export const VisitCard = memo(function VisitCard({ item, label, onPress, onReviewPress }: VisitCardProps) {
  const { spot, date } = item;
  // Stars win over the text: the status is drawn only when there is no rating.
  const { rating, status } = statusOrRating(label, item);
  // Colors go by the label, not by the text shown. "Active" gives a green status over a dark gray
  // title; no label, or one outside the table, gives medium gray over dark gray.
  const [statusColor, titleColor] = (label && COLORS[label]) ?? ['mediumGray', 'darkGray'];
  // Any other status gets no press handler, so a touch on it falls through to the row and opens
  // the visit.
  const canReview = status === 'Write review';
  // Hours are shown by the spot's clock, whatever zone the guest's device is in.
  const inSpotZone = (time: string | Date, pattern: string) =>
    formatDateWithTZ(time, pattern, spot?.timezone);

  const open = () => onPress(item);

  return (
    // Screen readers and the keyboard go to the spot's title, which does the same.
    <TouchableOpacity accessible={false} focusable={false} onPress={open} style={styles.row}>
      <SpotImage cropped spot={spot} style={styles.picture} />
      <View style={styles.texts}>
        {rating ? (
          <StarLine rating={rating} />
        ) : (
          <MediumS1
            color={statusColor}
            onPress={canReview ? () => onReviewPress(item) : undefined}
            suppressHighlighting
          >
            {status}
          </MediumS1>
        )}
        <Row self="stretch">
          <SemiBoldP flex={1} numberOfLines={1} color={titleColor} onPress={open}>
            {spot?.title}
          </SemiBoldP>
          <Icons.ChevronRightIcon color={Palette.mediumGray} />
        </Row>
        <RegularS1 color="mediumGray">{spot?.host?.nameAndInitial}</RegularS1>
        <RegularS1 color="mediumGray">{inSpotZone(date, 'EEEE, MMMM d')}</RegularS1>
        <RegularS1 color="mediumGray">
          {`${inSpotZone(date, 'h:mm aaaa')} - ${inSpotZone(getReservationEndTime(item), 'h:mm aaaa')}`}
        </RegularS1>
      </View>
    </TouchableOpacity>
  );
});

/**
 * `flex: 1` gives the texts the width left beside the picture, so a long title is cut off instead
 * of pushing the chevron out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 16,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderBottomColor: Palette.fogGray,
  },
  picture: { width: 80, height: 80, borderRadius: 4 },
  texts: { flex: 1 },
});
