/*
 * Lists what a host can do with a spot and closes itself once a row is tapped. Performance, the
 * guest view and reactivation are callbacks from the route's params, while deactivation navigates
 * to its own modal from here. Whether the last row deactivates or reactivates depends on the
 * spot's live flag.
 */
import type { ModalParams } from '@/app/routes/modals';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { useOpeningReport } from '@/data/analytics/useOpeningReport';
import { useGetHostSpot } from '@/data/operations/spots/hostSpots';
import { BasicScreenModal, ScreenModalBody } from '@/flows/modal-screens/BasicScreenModal';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { IconTextChevron } from '@/ui/rows/IconTextChevron';
import { afterDelay } from '@/ui/sheet/afterDelay';

/**
 * Shared by the two neutral rows; the last row colours its icon to match its text.
 */
const grey = { size: 24, color: Palette.deepGray };

/** What the three dots over a spot's dashboard offer. */
export const SpotOptionsScreen = ({
  route,
  navigation,
}: GuestScreenProps<'SpotEditOptions', ModalParams>) => {
  const { spot: known, openPerformance, openViewAsGuest, confirmReactivation } = route.params;
  // The spot from the params goes into the query along with its id. The rows below go by what the
  // query returns, and that spot is also what the deactivation screen receives.
  const { spot } = useGetHostSpot(known.id, known);

  useOpeningReport({ log: `SpotEdit, open menu, id:${known.id}` });

  // Wraps an action into a press handler: this modal is closed first, and the action follows in a
  // later step.
  const closeAnd = (action: () => void) => () => {
    navigation.goBack();
    // A step of its own for a browser's history, or going back from the next screen would miss the dashboard.
    afterDelay(0, action);
  };

  return (
    <BasicScreenModal title="Spot options" scrollEnabled={false}>
      <ScreenModalBody>
        <IconTextChevron
          icon={<Icons.AnalyticsBarIcon {...grey} />}
          title="Spot performance"
          onPress={closeAnd(openPerformance)}
        />
        <IconTextChevron
          icon={<Icons.PersonOutlineIcon {...grey} />}
          title="View spot as guest"
          onPress={closeAnd(openViewAsGuest)}
        />
        {spot.live ? (
          <IconTextChevron
            icon={<Icons.WarningTriangleOutlineIcon size={24} color={Palette.alertError500} />}
            title="Deactivate spot"
            textColor="alertError500"
            onPress={closeAnd(() =>
              navigation.navigate('Modals', { screen: 'SpotDeactivate', params: { spot } }),
            )}
          />
        ) : (
          <IconTextChevron
            icon={<Icons.CheckmarkOutlineIcon size={24} color={Palette.alertSuccess500} />}
            title="Reactivate spot"
            textColor="alertSuccess500"
            onPress={() => {
              // The order is the reverse of closeAnd: the callback runs first, and the modal
              // closes within the same tap.
              confirmReactivation();
              navigation.goBack();
            }}
          />
        )}
      </ScreenModalBody>
    </BasicScreenModal>
  );
};
