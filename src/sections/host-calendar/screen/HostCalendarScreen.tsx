/*
 * Finds the spots a host can look at and keeps the chosen one. The outer component waits until
 * there is a spot to start with and only then mounts HostCalendar, whose state holds the choice.
 * That choice goes to the header through the route's params, and the header's button comes back
 * through onIconPress to open the picker.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HostCalendarParams } from '@/app/routes/hostCalendar';
import type { HostScreenProps } from '@/app/routes/screenProps';
import { TrackEvent } from '@/data/analytics/events';
import { useOpeningReport } from '@/data/analytics/useOpeningReport';
import { useHostSpots } from '@/data/operations/spots/hostSpots';
import { liveSpotsFirst } from '@/data/rules/spots/hostSpots';
import { useHeaderParams } from '@/flows/headers/useHeaderParams';
import { ModalsName } from '@/flows/named-modals/ModalsName';
import { useShowModal } from '@/flows/named-modals/useShowModal';
import { Palette } from '@/palette';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { RegularP } from '@/ui/text/variants';
import { useReset } from '../calendarView';
import { CalendarHeader } from './CalendarHeader';
import { CalendarInfoBanner } from './CalendarInfoBanner';
import { SpotCalendar } from './SpotCalendar';

type Props = HostScreenProps<'HostCalendar', HostCalendarParams>;

const HostCalendar = ({ spots, route, navigation }: Props & Pick<Props['route']['params'], 'spots'>) => {
  const { firstSpot } = route.params;
  // Mounted only with a firstSpot or a list that isn't empty, so the sorted list has a first
  // element whenever it is needed. Read once: a later firstSpot doesn't change the choice.
  const [spot, setSpot] = useState(() => firstSpot ?? liveSpotsFirst(spots)[0]!);
  const { showModal } = useShowModal();
  useReset(spot.timezone);

  // The picker only sets the spot. The new id is also the key of SpotCalendar, which is therefore
  // mounted afresh and keeps no state of the previous spot.
  const openSpotsPickerModal = () => {
    const onPress = (picked: (typeof spots)[number]) => setSpot(picked);
    showModal({ name: ModalsName.PickerSpots, params: { spots: liveSpotsFirst(spots), onPress } });
  };
  useHeaderParams({ onIconPress: openSpotsPickerModal });
  useOpeningReport({
    log: `Host calendar, spot_id: ${spot.id}`,
    hostEvent: TrackEvent.HostCalendar,
    view: 'host_calendar_view',
  });
  // The spots written here are the ones the outer component reads back as known. While the list
  // and the spot stay the same objects, the effect doesn't run again.
  useEffect(() => navigation.setParams({ spots, currentSpot: spot }), [navigation, spots, spot]);

  return (
    <View style={styles.screen}>
      <CalendarInfoBanner />
      <CalendarHeader />
      <SpotCalendar key={spot.id} spot={spot} navigation={navigation} />
    </View>
  );
};

/** The visits and the blocked time of a host's spots, one at a time. */
export const HostCalendarScreen = (props: Props) => {
  const { spots: known, firstSpot } = props.route.params;
  const { publishedSpots, loading, error, refetch } = useHostSpots();
  // The screen that leads here may not have had them yet.
  const spots = known.length ? known : publishedSpots;

  // Comes before loading and error, so spots that are already known stay on screen during a load
  // or after a failed one. A firstSpot is enough to open without any list.
  if (firstSpot || spots.length) return <HostCalendar {...props} spots={spots} />;
  if (loading) return <Loader />;
  if (error) return <LoadFailure text="Your spots couldn’t be loaded." onRetryPress={refetch} />;
  return (
    <View style={styles.screen}>
      <RegularP color="mediumGray" align="center" margin={{ top: 48 }}>
        No events
      </RegularP>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
});
