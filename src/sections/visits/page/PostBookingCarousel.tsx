/*
 * Invites a guest to write to the host, in a carousel that holds one card. The card depends on the
 * spot's fresh flag alone: when it is unset, or the reservation has no spot, nothing is rendered,
 * so the page needs no check of its own.
 */
import { StyleSheet } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import type { Visit } from '@/sections/booking/visit';
import { Carousel } from '@/ui/carousel/Carousel';
import { Column } from '@/ui/layout/Column';
import { Row } from '@/ui/layout/Row';
import { textUnderline } from '@/ui/styles/shadows';
import { MediumS1, RegularS1, SemiBoldP } from '@/ui/text/variants';

/**
 * Only the underlined words at the bottom open the chat; the rest of the card does not react to a
 * press.
 */
const ConnectHostCard = ({ openChat }: { openChat: () => void }) => (
  <Row items="flex-start" style={styles.card}>
    <Icons.WavingHandIcon />
    <Column flex={1} style={styles.texts}>
      <SemiBoldP color="secondaryBlue600">Thank you for visiting a new spot!</SemiBoldP>
      <RegularS1>Make sure to send a friendly message before your visit to be in contact.</RegularS1>
      <MediumS1 color="secondaryBlue600" onPress={openChat} style={textUnderline}>
        Message host
      </MediumS1>
    </Column>
  </Row>
);

interface PostBookingCarouselProps {
  reservation: Visit;
  openChat: () => void;
}

/** What a guest may do between the booking and the visit, one card each. */
export const PostBookingCarousel = ({ reservation, openChat }: PostBookingCarouselProps) =>
  reservation.spot?.fresh ? (
    <Carousel pagination="outside-dots">
      <ConnectHostCard openChat={openChat} />
    </Carousel>
  ) : null;

/**
 * The card stretches to the width it is given, and the text column takes what the icon leaves.
 */
const styles = StyleSheet.create({
  card: {
    gap: 16,
    alignSelf: 'stretch',
    padding: 16,
    borderRadius: 8,
    backgroundColor: Palette.azure,
  },
  texts: { gap: 8 },
});
