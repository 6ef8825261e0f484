/*
 * Fills a `BannerCard` with the request to add a phone number; showing it and opening the form are
 * up to the parent.
 */
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { WideButton } from '@/ui/buttons/WideButton';
import { BannerCard } from './BannerCard';
import type { GuestBanner } from './useGuestBanners';

interface AddPhoneNumberCardProps {
  onPress: () => void;
  onDismiss: (banner: GuestBanner) => void;
}

/**
 * The same `onPress` goes to the button and to the card, so a press beside the button works too.
 * Closing dismisses under the key of this banner alone.
 */
export const AddPhoneNumberCard = ({ onPress, onDismiss }: AddPhoneNumberCardProps) => (
  <BannerCard
    icon={<Icons.InfoSquareIcon color={Palette.secondaryBlue700} />}
    title="Turn on SMS notifications"
    titleColor="secondaryBlue700"
    text="Please add your phone number to get important booking updates"
    button={
      <WideButton
        size="default"
        title="Add phone number"
        onPress={onPress}
        style={{ backgroundColor: Palette.white }}
      />
    }
    onPress={onPress}
    onClosePress={() => onDismiss('showGuestBannerPhoneNumber')}
    style={{ backgroundColor: Palette.floralWhite }}
  />
);
