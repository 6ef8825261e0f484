/*
 * Shows a host who the guest of a reservation is: picture and name, when they joined, their own
 * words, their rating, and how often they came before. All of it is read from the reservation in
 * the route params, so the page fetches nothing itself. The two ways onward, to the profile and to
 * the chat, arrive as callbacks in the same params, and both close this modal before they run.
 */
import pluralize from 'pluralize';
import { StyleSheet, View } from 'react-native';
import type { ModalParams } from '@/app/routes/modals';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { joinedDateFormat } from '@/data/rules/dayLabels';
import { roundRating } from '@/data/rules/formats';
import { BasicScreenModal, ScreenModalBody } from '@/flows/modal-screens/BasicScreenModal';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { UserVerifiedInfo } from '@/ui/badges/UserVerifiedInfo';
import { Button } from '@/ui/buttons/Button';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { Row } from '@/ui/layout/Row';
import { IconTextDescription } from '@/ui/rows/IconTextDescription';
import { RegularP, SemiBoldM1 } from '@/ui/text/variants';

/** What a host may want to know of a guest before the visit. */
export const ReservationGuestScreen = ({
  route,
  navigation,
}: GuestScreenProps<'ReservationGuest', ModalParams>) => {
  const { reservation, openChat, openProfile } = route.params;
  // The count of visits picks one of three outcomes further down. With 3 the row says "3 visits to
  // your spot", with 1 it says "1 visit to your spot". With 0 or null it tells of a first visit,
  // and undefined, an unknown count, leaves the row out.
  const { user: guest, previuosVisitsFromGuest: visits } = reservation;
  // The empty object lets a reservation without a user still render. A rating of 0 counts as none,
  // like a missing one, and leads to the "No ratings" row.
  const { rating, reviewsCount } = guest ?? {};
  // Gives back a handler instead of acting, so it can be called while rendering. The modal goes
  // before the action, so that the screen which the action opens isn't stacked on top of it.
  const closeAnd = (action: () => void) => () => {
    navigation.goBack();
    action();
  };
  return (
    <BasicScreenModal title="About your guest">
      <ScreenModalBody>
        <View style={styles.body}>
          <Row self="stretch" onPress={closeAnd(openProfile)} style={styles.guest}>
            <UserAvatar size={72} url={guest?.avatar} />
            <View style={styles.name}>
              <SemiBoldM1>{guest?.nameAndInitial}</SemiBoldM1>
              {guest?.createdAt && <RegularP color="deepGray">{joinedDateFormat(guest.createdAt)}</RegularP>}
            </View>
          </Row>
          {!!guest?.about && <RegularP>{guest.about}</RegularP>}
          {rating ? (
            <IconTextDescription
              Icon={Icons.StarIcon}
              iconColor="alertWarning500"
              title={`${roundRating(rating)} rating`}
              description={`${pluralize('review', reviewsCount ?? 0, true)} from hosts`}
            />
          ) : (
            <IconTextDescription
              Icon={Icons.StarOutlineIcon}
              title="No ratings"
              description="This guest hasn’t received any review yet."
            />
          )}
          {visits ? (
            <IconTextDescription
              Icon={Icons.CalendarCheckIcon}
              title={`${pluralize('visit', visits, true)} to your spot`}
              description="This is a repeat guest"
            />
          ) : (
            visits !== undefined && (
              <IconTextDescription
                Icon={Icons.CalendarCheckIcon}
                title="This is their first visit to your spot"
                description="Make sure it’s a good one!"
              />
            )
          )}
          <UserVerifiedInfo userInfo={guest} margin={{}} />
          <Button title="Message guest" onPress={closeAnd(openChat)} />
        </View>
      </ScreenModalBody>
    </BasicScreenModal>
  );
};

const styles = StyleSheet.create({
  body: { gap: 24, backgroundColor: Palette.white },
  guest: { gap: 16 },
  name: { flex: 1, gap: 4 },
});
