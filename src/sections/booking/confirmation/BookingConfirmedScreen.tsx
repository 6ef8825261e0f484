/*
 * Lays out the page after a booking from the spot and the reservation in the route's parameters.
 * The user is read only for the phone number prompt, whose saving is left to useSavePhone. The
 * buttons and rows that lead to other screens of the app take their handlers from useWaysOn, and
 * useConfirmationOpening does the one-time work when the page mounts.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { BookingParams } from '@/app/routes/booking';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { openDirectionToSpot } from '@/data/device/directions';
import { useGetUser } from '@/data/operations/people/currentUser';
import { PhoneNumberPrompt } from '@/flows/phone-number/PhoneNumberPrompt';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Button } from '@/ui/buttons/Button';
import { WideButton } from '@/ui/buttons/WideButton';
import { Divider } from '@/ui/layout/Divider';
import { IconTitle } from '@/ui/rows/IconTitle';
import { MediumP, RegularP } from '@/ui/text/variants';
import { SocialMediaWidget } from '@/ui/touchables/SocialMediaWidget';
import { TouchableDashText } from '@/ui/touchables/TouchableDashText';
import { InvitePeople } from '../invite/InvitePeople';
import { isVisit } from '../visit';
import { VisitSummary } from '../VisitSummary';
import { TouchableItem } from './TouchableItem';
import { useConfirmationOpening } from './useConfirmationOpening';
import { useSavePhone } from './useSavePhone';
import { useWaysOn } from './useWaysOn';

/** Confirms a booked visit, and leads on from there. */
export const BookingConfirmedScreen = (props: GuestScreenProps<'BookingConfirm', BookingParams>) => {
  const { spot, reservation } = props.route.params;
  const { user } = useGetUser();
  // The user can still be undefined at the first render. The hook then works with an empty id
  // until the account is there.
  const phone = useSavePhone(user?.id);
  const waysOn = useWaysOn(props);
  useConfirmationOpening(props.navigation);

  // The prompt asks for a number only if the account has none and the spot's notReviewed is set.
  // Taps are persisted as handled, so a press on a button works while the keyboard is open instead
  // of merely closing it. The summary and the invitation need a reservation that passes isVisit,
  // whereas the address and the ways on show without it. The double negation before the
  // instructions turns an empty text into false, since React Native wants strings inside a text
  // component.
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.screen}
    >
      <PhoneNumberPrompt
        showInput={!user?.phoneNumber && !!spot.notReviewed}
        saved={phone.saved}
        loading={phone.saving}
        onSavePress={phone.save}
      />
      <View style={styles.content}>
        {isVisit(reservation) && (
          <>
            <VisitSummary spot={spot} reservation={reservation} />
            <InvitePeople reservation={reservation} hostMode={false} />
          </>
        )}
        <IconTitle>
          <Icons.PinIcon size={24} color={Palette.deepGray} />
          <TouchableDashText onPress={() => openDirectionToSpot(spot)} style={styles.address}>
            <RegularP style={styles.address}>{spot.fullAddress}</RegularP>
            <Icons.DirectionsIcon size={20} />
          </TouchableDashText>
        </IconTitle>
        {!!spot.instructions && (
          <IconTitle>
            <Icons.InfoCircleIcon size={24} color={Palette.deepGray} />
            <RegularP flex={1}>{spot.instructions}</RegularP>
          </IconTitle>
        )}
        <Button title="Manage visit" onPress={waysOn.openVisit} />
        <WideButton title="Message host" onPress={waysOn.openChat} />
        <SocialMediaWidget />
        <Divider />
        <TouchableItem onPress={waysOn.bookAgain}>
          <Icons.CalendarCheckIcon size={24} color={Palette.deepGray} />
          <MediumP>Book again</MediumP>
        </TouchableItem>
        <TouchableItem onPress={waysOn.openSearch}>
          <Icons.SearchIcon size={24} color={Palette.deepGray} />
          <MediumP>Explore more spots</MediumP>
        </TouchableItem>
        <TouchableItem onPress={waysOn.openVisits}>
          <Icons.ScheduleIcon size={24} color={Palette.deepGray} />
          <MediumP>See all your visits</MediumP>
        </TouchableItem>
      </View>
    </ScrollView>
  );
};

/**
 * The address style is on both the touchable and its text: each has to shrink for a long address
 * to wrap beside the icons instead of pushing past the edge.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  content: { gap: 16, padding: 16 },
  address: { flexShrink: 1 },
});
