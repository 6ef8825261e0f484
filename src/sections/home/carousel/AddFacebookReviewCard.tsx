/*
 * Fills a `BannerCard` with the request for a review on Facebook; the parent decides when it is
 * shown and what its button opens.
 */
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Button } from '@/ui/buttons/Button';
import { BannerCard } from './BannerCard';
import type { GuestBanner } from './useGuestBanners';

interface AddFacebookReviewCardProps {
  onPress: () => void;
  onDismiss: (banner: GuestBanner) => void;
}

/**
 * The card itself gets no `onPress`, so only the button leads to Facebook. Closing passes the
 * banner's own key, by which the parent knows which one to dismiss.
 */
export const AddFacebookReviewCard = ({ onPress, onDismiss }: AddFacebookReviewCardProps) => (
  <BannerCard
    icon={<Icons.FacebookRoundIcon />}
    title="Having a great time?"
    titleColor="facebookTextColor"
    text="We’d love you to share a review on our official Facebook page."
    button={
      <Button
        size="medium"
        title="Review us on Facebook"
        onPress={onPress}
        style={{ backgroundColor: '#1877F2' }}
      />
    }
    onClosePress={() => onDismiss('showGuestBannerFacebook')}
    style={{ backgroundColor: Palette.facebookBackground }}
  />
);
