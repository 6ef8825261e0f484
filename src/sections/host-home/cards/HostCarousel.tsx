/*
 * Draws the host's next steps in one carousel: first a card for each visit whose status is Active,
 * then the cards that useHostCards picked, less those already dismissed. useHostCards brings both
 * the data and the card names, draw turns a name into an element, and a press leads to navigation,
 * a request to the server or dismiss. The functions in draw run only for names on that list, so
 * they can lean on the conditions that put a name there.
 */
import { useNavigation } from '@react-navigation/native';
import { Fragment, type ReactElement, useReducer } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { HostScreenProps } from '@/app/routes/screenProps';
import { HOSTS_GROUP_URL } from '@/data/client/externalPages';
import { resendEmailLink, resendPhoneLink } from '@/data/operations/people/verification';
import { reservationStatus } from '@/data/rules/bookings/hostVisitStatus';
import { spotNeedingWork } from '@/data/rules/spots/hostSpots';
import { useWaitAfter } from '@/flows/navigation/useWaitAfter';
import { links } from '@/platform/links';
import { EmailVerifitationCard } from '@/sections/home/carousel/EmailVerifitationCard';
import { PhoneNumberVerifitationCard } from '@/sections/home/carousel/PhoneNumberVerifitationCard';
import { useResendLink } from '@/sections/home/carousel/useResendLink';
import { Carousel } from '@/ui/carousel/Carousel';
import { Spinner } from '@/ui/feedback/Spinner';
import { type CardName, risingSpotOf, topSpotOf } from './cardsToShow';
import { CurrentVisitCard } from './CurrentVisitCard';
import {
  CalendarCard,
  FacebookCard,
  FirstHearCard,
  MarketingTipsCard,
  PayoutSetupCard,
  PreferencesCard,
  RisingSpotCard,
  SmsNotificationCard,
  SpotAvailabilityCard,
  TopSpotCard,
} from './hostCards';
import { HostVerifitationCard } from './HostVerifitationCard';
import { SpotChecklistCard } from './SpotChecklistCard';
import { useConfirmAvailability } from './useConfirmAvailability';
import { useDismissedCards } from './useDismissedCards';
import { useHostCards } from './useHostCards';
import { useVisitCardActions } from './useVisitCardActions';

interface HostCarouselProps {
  show: boolean;
  /**
   * Of the cards, just the marketing one depends on this.
   */
  isHostDashboard: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A card goes once the screen that it opened covers it. */
const COVERED = 200;

/** What a host should do next, a card each. Hidden it keeps its data fresh all the same. */
export const HostCarousel = ({ show, isHostDashboard, style }: HostCarouselProps) => {
  const navigation = useNavigation<HostScreenProps<'HostTabs'>['navigation']>();
  const { loading, user, spots, publishedSpots, firstSpot, refetchSpots, visits, cards } =
    useHostCards(isHostDashboard);
  // The count itself is never read. Raising it renders the carousel again, so the status filter
  // below gets a fresh look and a visit that has ended loses its card.
  const [, dropEnded] = useReducer((count: number) => count + 1, 0);
  const { dismissed, dismiss } = useDismissedCards();
  const { confirmAvailability, confirming } = useConfirmAvailability(refetchSpots);
  // The visit card takes openReservation as its onPress, so it is split off here; the other
  // actions are spread onto the card under their own names.
  const { openReservation, ...visitActions } = useVisitCardActions(navigation);
  const emailLink = useResendLink(resendEmailLink);
  const phoneLink = useResendLink(resendPhoneLink);

  // They push down what lies below.
  useWaitAfter(show && loading);

  // This stands after the hooks because React needs the same hooks in the same order on each
  // render. Moved above them, it would break that as soon as show changes.
  if (!show) return null;
  if (loading) return <Spinner size="small" />;

  // Uses the same finders as cardsToShow, so the performance screen opens for the very spot that
  // brought the card up. If there is no such spot the host stays where they are, and the card is
  // dismissed all the same.
  const openPerformance = (card: 'top-spot' | 'rising-spot') => {
    const spot = card === 'top-spot' ? topSpotOf(spots) : risingSpotOf(spots);
    if (spot) navigation.navigate('SpotEdit', { screen: 'SpotPerformance', params: { spot } });
    dismiss(card);
  };

  // The Record type makes a rule added to cardsToShow a type error until it has a drawing here.
  // The values are functions so that a card is built only when it shows; built up front, the
  // lookups marked with an exclamation mark would fail for a host without a matching spot.
  const draw: Record<CardName, () => ReactElement> = {
    checklist: () => {
      // Cannot come up empty: the checklist is on the list only if this same call, with the same
      // spots and user, found a spot.
      const spot = spotNeedingWork(publishedSpots, user)!;
      const open = () => navigation.navigate('SpotEdit', { screen: 'SpotChecklist', params: { spot } });
      return <SpotChecklistCard spot={spot} onPress={open} />;
    },
    availability: () => {
      // The availability rule has already found a spot with this warning. With several of them the
      // card stands for the first in the list and confirms that one alone.
      const { id } = publishedSpots.find(({ inactiveWarning }) => inactiveWarning)!;
      return <SpotAvailabilityCard loading={confirming} onPress={() => confirmAvailability(id)} />;
    },
    'sms-notification': () => (
      <SmsNotificationCard onPress={() => navigation.navigate('GuestProfile', { focusPhoneNumber: true })} />
    ),
    preferences: () => {
      const open = () => {
        // Without a first spot nothing opens, yet the card still goes after the delay.
        if (firstSpot)
          navigation.navigate('SpotEdit', { screen: 'SpotPreferences', params: { spot: firstSpot } });
        // Dismissing at once would pull the card out of the carousel while the host still sees it.
        // Closing the card by hand, below, needs no such delay.
        setTimeout(() => dismiss('preferences'), COVERED);
      };
      return <PreferencesCard onPress={open} onClosePress={() => dismiss('preferences')} />;
    },
    calendar: () => {
      const open = () => {
        // The calendar gets the whole published list along with the spot to begin with, where the
        // preferences screen gets a single spot.
        const params = { spots: publishedSpots, firstSpot };
        navigation.navigate('HostCalendar', { screen: 'HostCalendar', params });
        setTimeout(() => dismiss('calendar'), COVERED);
      };
      return <CalendarCard onPress={open} onClosePress={() => dismiss('calendar')} />;
    },
    'phone-verification': () => (
      <PhoneNumberVerifitationCard
        {...phoneLink.sending}
        phoneNumber={user?.phoneNumber || user?.unconfirmedPhoneNumber}
        onResendLinkPress={phoneLink.resend}
        onEditPnoneNumberPress={() => navigation.navigate('GuestProfile', { focusPhoneNumber: true })}
      />
    ),
    'email-verification': () => (
      <EmailVerifitationCard
        {...emailLink.sending}
        email={user?.unconfirmedEmail || user?.email}
        onSendLinkPress={emailLink.resend}
        onEditEmailPress={() => navigation.navigate('GuestProfile', { focusEmail: true })}
      />
    ),
    'host-verification': () => <HostVerifitationCard />,
    'first-hear': () => (
      <FirstHearCard onPress={() => navigation.navigate('Modals', { screen: 'FirstHearList' })} />
    ),
    facebook: () => {
      // The card is dismissed only once the link has opened. If opening fails the error is
      // swallowed and the card stays, so the host can try again.
      const join = () =>
        void links.open(HOSTS_GROUP_URL).then(
          () => dismiss('facebook'),
          () => undefined,
        );
      return <FacebookCard onPress={join} onClosePress={() => dismiss('facebook')} />;
    },
    marketing: () => <MarketingTipsCard onPress={() => navigation.push('MarketingTips')} />,
    payout: () => (
      <PayoutSetupCard onPress={() => navigation.navigate('Payouts', { screen: 'PayoutNewAccount' })} />
    ),
    'top-spot': () => (
      <TopSpotCard onPress={() => openPerformance('top-spot')} onClosePress={() => dismiss('top-spot')} />
    ),
    'rising-spot': () => (
      <RisingSpotCard
        onPress={() => openPerformance('rising-spot')}
        onClosePress={() => dismiss('rising-spot')}
      />
    ),
  };

  // Visits are filtered by their status at render time, not when they were fetched, which is why
  // onEnd has only to cause a render. Dismissed cards are filtered here too, since cardsToShow
  // knows nothing of them.
  return (
    <View style={style}>
      <Carousel pagination="outside-dots">
        {visits
          .filter((reservation) => reservationStatus(reservation) === 'Active')
          .map((reservation) => (
            <CurrentVisitCard
              key={reservation.id}
              reservation={reservation}
              onPress={openReservation}
              {...visitActions}
              onEnd={dropEnded}
            />
          ))}
        {cards
          .filter((card) => !dismissed.includes(card))
          .map((card) => (
            <Fragment key={card}>{draw[card]()}</Fragment>
          ))}
      </Carousel>
    </View>
  );
};
