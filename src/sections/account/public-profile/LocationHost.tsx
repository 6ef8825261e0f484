/*
 * Shows a wrapping row of marks about a person: city, membership, host and host mentor. Being a
 * host is not read from a flag but follows from having at least one spot left after `liveSpots`.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { Person } from '@/data/operations/records';
import { spotCityState } from '@/data/rules/spots/spots';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { RegularP, SemiBoldS1 } from '@/ui/text/variants';
import { TouchableDashText } from '@/ui/touchables/TouchableDashText';
import { liveSpots } from './publicProfile';

interface LocationHostProps {
  user: Person;
  openRoamcardModal: () => void;
}

/**
 * An icon with plain text. The membership mark is built apart from it because its text can be
 * pressed.
 */
const Mark = ({ icon, text }: { icon: ReactNode; text: string }) => (
  <Row style={styles.mark}>
    {icon}
    <RegularP style={styles.text}>{text}</RegularP>
  </Row>
);

/** Where somebody lives, and what they are on Fennock. */
export const LocationHost = ({ user, openRoamcardModal }: LocationHostProps) => {
  const isHost = liveSpots(user.spots).length > 0;
  // The city or the host mark carries the row: with neither, nothing is drawn, not even the
  // membership or mentor mark.
  if (!user.city && !isHost) return null;
  return (
    <Row self="stretch" wrap style={styles.marks}>
      {!!user.city && <Mark icon={<Icons.PinIcon size={20} />} text={spotCityState(user)} />}
      {user.activeRoamcard && (
        <Row style={styles.mark}>
          <Icons.RoamcardIcon size={16} />
          <TouchableDashText onPress={openRoamcardModal}>
            <SemiBoldS1 color="mediumGray">FENNOCK MEMBER</SemiBoldS1>
          </TouchableDashText>
        </Row>
      )}
      {isHost && <Mark icon={<Icons.SpotIcon size={20} color={Palette.deepGray} />} text="Host" />}
      {user.hostMentor && <Mark icon={<Icons.MentorsBadgeIcon size={20} />} text="Host mentor" />}
    </Row>
  );
};

/**
 * `maxWidth` together with the shrinking text keeps a long city name within the row instead of
 * running past its edge.
 */
const styles = StyleSheet.create({
  marks: { columnGap: 16, rowGap: 8, marginBottom: 32 },
  mark: { gap: 4, maxWidth: '100%' },
  text: { flexShrink: 1 },
});
