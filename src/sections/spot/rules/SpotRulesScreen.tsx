/*
 * Shows what the host of a spot asks, then the safety rules that hold for all spots, above a
 * footer for booking. The values of the spot are turned into texts here and handed to `HostRule`,
 * which leaves out a row without a value. So the screen passes on what it has and decides nothing
 * about missing rules itself.
 */
import pluralize from 'pluralize';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { HOST_PRESENCE_PREFERENCE } from '@/data/rules/spots/spotOptions';
import { visitLengthTextFormat } from '@/data/rules/timesOfDay';
import { AmenityIcons } from '@/icons/AmenityIcons';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { FooterRatingBook } from '@/sections/booking/FooterRatingBook';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { Divider } from '@/ui/layout/Divider';
import { CheckMarkText } from '@/ui/marks/CheckMarkText';
import { PageTitle } from '@/ui/text/PageTitle';
import { HostRule } from './HostRule';

/**
 * The same for each spot. Every text serves as the React key of its line, so a new one must differ
 * from the others.
 */
const SAFETY_RULES = [
  'Dogs must be leashed when entering and exiting the spot.',
  'Make sure the area is safe and secure before bringing your dog in.',
  'Never enter a spot before your booking start time and never leave late.',
  'Pick up after your dogs. Leave the spot as it was when you arrived.',
  'Always review and abide by spot specific rules.',
  'Unless otherwise stated, restrooms are not available on site.',
];

/** What a host asks of guests, and what the marketplace does. */
export const SpotRulesScreen = ({ route }: GuestScreenProps<'SpotRules'>) => {
  const { spot } = route.params;
  // The `&&` before each formatter lets null or 0 through as it is, so the formatter never sees it
  // and `HostRule` drops the row. A `reservationDelayTime` of 1 becomes "1 hour" and 3 becomes "3
  // hours", while 0 shows no row. A presence preference that the table doesn't list gives
  // undefined and is dropped likewise. A missing host affects only the picture beside the
  // additional rules, not their text.
  const { minimumLength, reservationDelayTime, hostPresencePreference, rules, host } = spot;
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <PageTitle>Host rules</PageTitle>
        <HostRule
          title="Minimum visit length"
          description={minimumLength && visitLengthTextFormat(minimumLength)}
          icon={<Icons.ClockOutlineIcon size={24} color={Palette.deepGray} />}
        />
        <HostRule
          title="Required advanced notice for visits"
          description={reservationDelayTime && pluralize('hour', reservationDelayTime, true)}
          icon={<Icons.CalendarClockIcon size={24} color={Palette.deepGray} />}
        />
        <HostRule
          title="Max dogs per booking"
          description={spot.maximumDogsAllowed}
          icon={<AmenityIcons.AnimalPrint size={24} color={Palette.deepGray} />}
        />
        <HostRule
          title="Is the host present"
          description={hostPresencePreference && HOST_PRESENCE_PREFERENCE[hostPresencePreference]}
          icon={<Icons.HandShakeIcon size={24} color={Palette.deepGray} />}
        />
        <HostRule
          title="Additional rules"
          description={rules}
          icon={<UserAvatar size={24} url={host?.avatar} />}
        />
        <Divider />
        <PageTitle>Community safety rules</PageTitle>
        {SAFETY_RULES.map((rule) => (
          <CheckMarkText key={rule} text={rule} />
        ))}
      </ScrollView>
      <FooterRatingBook spot={spot} />
    </View>
  );
};

/**
 * The gap spaces titles, rows and divider alike, so a row that is left out leaves no hole.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  content: { gap: 16, padding: 16 },
});
