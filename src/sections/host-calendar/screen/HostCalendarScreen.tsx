import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HostCalendarParams, HostScreenProps } from '@/app/routes';
import { crashlyticsLog } from '@/data/analytics/crashReports';
import { getValueUserDimension } from '@/data/analytics/dimensions';
import { TrackDimension, TrackEvent } from '@/data/analytics/events';
import { trackBackEndEvent, trackEvent } from '@/data/analytics/track';
import { currentGuest } from '@/data/operations/people/currentGuest';
import { liveSpotsFirst } from '@/data/rules/spots/hostSpots';
import { ModalsName } from '@/flows/named-modals/ModalsName';
import { useShowModal } from '@/flows/named-modals/useShowModal';
import { Palette } from '@/palette';
import { RegularP } from '@/ui/text/variants';
import { useReset } from '../calendarView';
import { CalendarHeader } from './CalendarHeader';
import { CalendarInfoBanner } from './CalendarInfoBanner';
import { SpotCalendar } from './SpotCalendar';

type Props = HostScreenProps<'HostCalendar', HostCalendarParams>;

const HostCalendar = ({ route, navigation }: Props) => {
  const { spots, firstSpot } = route.params;
  const [sortedSpots] = useState(() => liveSpotsFirst(spots));
  const [spot, setSpot] = useState(firstSpot ?? sortedSpots[0]);
  const { showModal } = useShowModal();
  useReset();

  const openSpotsPickerModal = useEffectEvent(() => {
    const onPress = (picked: (typeof spots)[number]) => setSpot(picked);
    showModal({ name: ModalsName.PickerSpots, params: { spots: sortedSpots, onPress } });
  });
  const report = useEffectEvent(() => {
    if (!spot) return;
    crashlyticsLog(`Host calendar, spot_id: ${spot.id}`);
    trackEvent(TrackEvent.HostCalendar, { [TrackDimension.Host]: getValueUserDimension(currentGuest()) });
    trackBackEndEvent('host_calendar_view');
  });
  useEffect(() => {
    navigation.setParams({ onIconPress: () => openSpotsPickerModal() });
    report();
  }, [navigation]);
  useEffect(() => navigation.setParams({ currentSpot: spot }), [navigation, spot]);

  return (
    <View style={styles.screen}>
      {spot ? (
        <>
          <CalendarInfoBanner />
          <CalendarHeader />
          <SpotCalendar key={spot.id} spot={spot} navigation={navigation} />
        </>
      ) : (
        <RegularP color="mediumGray" align="center" margin={{ top: 48 }}>
          No events
        </RegularP>
      )}
    </View>
  );
};

/** The visits and the blocked time of a host's spots, one at a time. Opened for another spot it starts afresh. */
export const HostCalendarScreen = (props: Props) => (
  <HostCalendar key={props.route.params.firstSpot?.id} {...props} />
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
});
