/*
 * Shows the next visit as a bar that can be pressed, with a picture and two lines of text. Hosts
 * read the date first, then the number of dogs and the time. Guests read the title of the spot
 * first, then date and time together. The formatters of chatDates write the times, and the caller
 * decides where a press leads.
 */
import pluralize from 'pluralize';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useOnReturn } from '@/data/device/useOnReturn';
import { AmenityIcons } from '@/icons/AmenityIcons';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { SpotImage } from '@/ui/images/SpotImage';
import { Row } from '@/ui/layout/Row';
import { headerShadowStyle, textUnderline } from '@/ui/styles/shadows';
import { MediumS1, RegularS2, SemiBoldS2 } from '@/ui/text/variants';
import {
  chatDateFormatter,
  chatReservationDateTimeFormatter,
  chatReservationTimeFormatter,
} from '../chatDates';
import type { ChatReservation } from './conversationOptions';

/**
 * The parent shows the bar only when there is a visit, so reservation is never missing here.
 */
interface ChatReservationWidgetProps {
  reservation: ChatReservation;
  asHost: boolean;
  onPress: () => void;
}

/** The next visit that the two share. */
export const ChatReservationWidget = ({ reservation, asHost, onPress }: ChatReservationWidgetProps) => {
  useOnReturn();
  // The spot itself may be missing: its title and time zone are read with that in mind, and the
  // guest's first line is then empty.
  const { spot, date, quantity } = reservation;
  // For hosts the date is written with the time zone of the spot, which need not be that of the
  // device. The number comes with its noun: a quantity of 1 gives '1 dog', 2 gives '2 dogs'.
  return (
    <TouchableOpacity accessibilityRole="link" onPress={onPress} style={styles.bar}>
      <SpotImage spot={spot} style={styles.picture} />
      <View style={styles.texts}>
        <MediumS1 numberOfLines={1} style={textUnderline}>
          {asHost ? `Booking confirmed for ${chatDateFormatter(date, spot?.timezone)}` : spot?.title}
        </MediumS1>
        {asHost ? (
          <Row>
            <AmenityIcons.AnimalPrint size={16} />
            <RegularS2 margin={{ left: 4, right: 12 }}>{pluralize('dog', quantity, true)}</RegularS2>
            <Icons.ClockOutlineIcon size={16} />
            <RegularS2 margin={{ left: 4 }}>{chatReservationTimeFormatter(reservation)}</RegularS2>
          </Row>
        ) : (
          <Row>
            <Icons.CalendarCheckIcon size={16} color={Palette.alertSuccess500} />
            <SemiBoldS2 color="alertSuccess500" margin={{ left: 4 }}>
              {chatReservationDateTimeFormatter(reservation, true)}
            </SemiBoldS2>
          </Row>
        )}
      </View>
    </TouchableOpacity>
  );
};

/**
 * The texts take the width that the picture leaves, so a long first line is cut at the edge and
 * doesn't widen the bar.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    width: '100%',
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: Palette.white,
    ...headerShadowStyle,
  },
  picture: { width: 40, height: 40, borderRadius: 8, overflow: 'hidden' },
  texts: { flex: 1, gap: 4 },
});
