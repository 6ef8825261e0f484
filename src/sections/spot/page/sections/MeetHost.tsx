/*
 * Introduces the host with picture, name, joining date and own words, and offers ways to contact
 * or report them. The signed-in user's id decides whether those last two are shown.
 */
import { StyleSheet, View } from 'react-native';
import { useUserId } from '@/data/operations/people/currentUser';
import type { Spot } from '@/data/operations/records';
import { joinedDateFormat } from '@/data/rules/dayLabels';
import { Icons } from '@/icons/Icons';
import { UserVerifiedInfo } from '@/ui/badges/UserVerifiedInfo';
import { WideButton } from '@/ui/buttons/WideButton';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { Divider } from '@/ui/layout/Divider';
import { Row } from '@/ui/layout/Row';
import { MediumP, RegularP, SemiBoldP } from '@/ui/text/variants';
import { SpotSection } from './SpotSection';

interface MeetHostProps {
  /**
   * The host can be missing on a spot, so the caller has to check before it renders this.
   */
  host: NonNullable<Spot['host']>;
  onProfilePress: () => void;
  onAskPress: () => void;
  onReportPress: () => void;
}

export const MeetHost = ({ host, onProfilePress, onAskPress, onReportPress }: MeetHostProps) => {
  // Hosts who look at their own spot get neither the question button nor the report link. A
  // visitor without an id doesn't match the host's, so both are shown to them too.
  const { userId } = useUserId();
  return (
    <SpotSection title="Meet your host" open>
      <View style={styles.lines}>
        <Row self="stretch" onPress={onProfilePress} style={styles.host}>
          <UserAvatar size={72} url={host.avatar} />
          <View style={styles.name}>
            <SemiBoldP>{host.nameAndInitial}</SemiBoldP>
            <RegularP>{joinedDateFormat(host.createdAt)}</RegularP>
          </View>
        </Row>
        <UserVerifiedInfo userInfo={host} margin={{ bottom: 0 }} />
        {!!host.aboutHost && <RegularP>{host.aboutHost}</RegularP>}
        {userId !== host.id && (
          <>
            <WideButton title="Ask the host a question" onPress={onAskPress} />
            <Divider />
            <Row self="center" onPress={onReportPress} hitSlop={REPORT_AREA} style={styles.report}>
              <Icons.FlagIcon />
              <MediumP color="mediumGray">Report spot and/or host</MediumP>
            </Row>
          </>
        )}
      </View>
    </SpotSection>
  );
};

/**
 * Makes the low report row easier to hit by 10 above and below. It can stand after the component
 * because it is read on render, when the module has already run to its end.
 */
const REPORT_AREA = { top: 10, bottom: 10 };

/**
 * `flex: 1` on the name block keeps a long name within the space beside the avatar.
 */
const styles = StyleSheet.create({
  lines: { gap: 24 },
  host: { gap: 16 },
  name: { flex: 1 },
  report: { gap: 8 },
});
