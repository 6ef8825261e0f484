/*
 * Lists the parts of a spot as rows that lead to the screens for editing them. Apart from the
 * calendar and reactivation, a press pushes a screen with the spot in its params, so that screen
 * starts from the same data as shown here. The calendar also needs the host's published spots, and
 * reactivation is left to the caller.
 */
import type { HostScreenProps } from '@/app/routes/screenProps';
import type { SpotEditParams } from '@/app/routes/spotEdit';
import { useHostSpots } from '@/data/operations/spots/hostSpots';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Divider } from '@/ui/layout/Divider';
import { IconTextChevron } from '@/ui/rows/IconTextChevron';
import { ItemBadge } from '@/ui/rows/ItemBadge';
import { ItemDescription } from '@/ui/rows/ItemDescription';
import { SpotImages } from './SpotImages';
import { amenitiesText, groundText } from './spotFacts';

/**
 * Taken from the dashboard's own route params, so the rows accept what that screen is given and
 * follow any change of its type.
 */
type Spot = SpotEditParams['SpotEditDashboard']['spot'];

interface DashboardRowsProps {
  spot: Spot;
  navigation: HostScreenProps<'SpotEditDashboard', SpotEditParams>['navigation'];
  /**
   * Called by the first row, which is there only while the spot isn't live; a missing live counts
   * as not live.
   */
  onReactivatePress: () => void;
}

/**
 * Spread into the icons of the ordinary rows to keep them alike. The reactivate row sets its own
 * colour, to stand out.
 */
const grey = { size: 24, color: Palette.deepGray };

/** One row for each side of the spot that its host can change. */
export const DashboardRows = ({ spot, navigation, onReactivatePress }: DashboardRowsProps) => {
  // Used by the calendar row alone, which passes the list as spots and the spot on display as
  // firstSpot. HostCalendar appears twice in that call because the outer route and the screen
  // nested in it share the name.
  const { publishedSpots } = useHostSpots();
  return (
    <>
      {!spot.live && (
        <IconTextChevron
          icon={<Icons.CheckmarkOutlineIcon size={24} color={Palette.alertSuccess500} />}
          title="Reactivate spot"
          textColor="alertSuccess500"
          showBorder
          onPress={onReactivatePress}
        />
      )}
      <SpotImages spot={spot} onPress={() => navigation.push('SpotPhotosUpdate', { spot })} />
      <Divider />
      <ItemDescription
        icon={<Icons.StarCheckIcon {...grey} />}
        title="Amenities"
        description={amenitiesText(spot)}
        onPress={() => navigation.push('SpotAmenities', { spot })}
      />
      <ItemBadge
        icon={<Icons.InfoCircleIcon {...grey} />}
        title="Pricing and info"
        onPress={() => navigation.push('SpotPriceAndInfo', { spot })}
      />
      <Divider />
      <ItemDescription
        icon={<Icons.EditIcon {...grey} />}
        title="Spot details"
        description={groundText(spot)}
        onPress={() => navigation.push('SpotDetails', { spot })}
      />
      <ItemBadge
        icon={<Icons.CalendarOutlineIcon {...grey} />}
        title="Calendar"
        onPress={() =>
          navigation.navigate('HostCalendar', {
            screen: 'HostCalendar',
            params: { spots: publishedSpots, firstSpot: spot },
          })
        }
      />
      <Divider />
      <ItemBadge
        icon={<Icons.SettingsGearIcon {...grey} />}
        title="Preferences"
        onPress={() => navigation.push('SpotPreferences', { spot })}
      />
      <Divider />
      <ItemBadge
        icon={<Icons.TagOutlineIcon {...grey} />}
        title="Discount codes"
        onPress={() => navigation.push('SpotDiscount', { spot })}
      />
    </>
  );
};
