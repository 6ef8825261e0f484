import type { Visit } from '@/sections/booking/visit';
import { Carousel } from '@/ui/carousel/Carousel';
import { ConnectHostCard } from './ConnectHostCard';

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
