/*
 * Introduces the host with a picture, name, joining date, verification and a text about them. The
 * host's profile opens from the picture, the chat from the button at the bottom.
 */
import { StyleSheet, View } from 'react-native';
import { joinedDateFormat } from '@/data/rules/dayLabels';
import type { VisitSpot } from '@/sections/booking/visit';
import { UserVerifiedInfo } from '@/ui/badges/UserVerifiedInfo';
import { WideButton } from '@/ui/buttons/WideButton';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { Row } from '@/ui/layout/Row';
import { RegularP, SemiBoldP, SemiBoldS1 } from '@/ui/text/variants';

interface YourHostProps {
  spot: VisitSpot;
  isReservationOwner: boolean;
  openChat: () => void;
  openHostProfile: () => void;
}

export const YourHost = ({ spot, isReservationOwner, openChat, openHostProfile }: YourHostProps) => {
  const { host } = spot;
  // A spot may come without its host; the section then disappears, title included.
  if (!host) return null;
  // An empty aboutHost also falls back to about. When both are empty, the paragraph is left out
  // below.
  const about = host.aboutHost || host.about;
  // Guests who did not make the reservation see the host but get no button to write to them.
  return (
    <View style={styles.section}>
      <SemiBoldS1 color="mediumGray">YOUR HOST</SemiBoldS1>
      <Row self="stretch" style={styles.person}>
        <UserAvatar size={72} url={host.avatar} onPress={openHostProfile} />
        <View style={styles.name}>
          <SemiBoldP>{host.nameAndInitial}</SemiBoldP>
          <RegularP>{joinedDateFormat(host.createdAt)}</RegularP>
        </View>
      </Row>
      <UserVerifiedInfo userInfo={host} margin={{ bottom: 0 }} />
      {!!about && <RegularP>{about}</RegularP>}
      {isReservationOwner && <WideButton title="Message host" onPress={openChat} />}
    </View>
  );
};

const styles = StyleSheet.create({
  section: { gap: 16 },
  person: { gap: 16 },
  name: { flex: 1 },
});
