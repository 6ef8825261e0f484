/*
 * Draws a strip that tells the host the spot takes no reservations and is absent from search. The
 * title is made by inactiveTitle from turnBackOnAt, which is handed over unchecked: it may be null
 * or left out, so that function has to accept both.
 */
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { RegularS1, SemiBoldP } from '@/ui/text/variants';
import { inactiveTitle } from './spotFacts';

const ORANGE = '#CE7003';

export const InactiveSpotBadge = ({ turnBackOnAt }: { turnBackOnAt?: string | null }) => (
  <Row items="flex-start" self="stretch" style={styles.strip}>
    <Icons.CalendarBlockIcon size={24} color={ORANGE} />
    <View style={styles.texts}>
      <SemiBoldP color={ORANGE}>{inactiveTitle(turnBackOnAt)}</SemiBoldP>
      <RegularS1>
        You’re currently not accepting reservations and the spot is not listed in search results.
      </RegularS1>
    </View>
  </Row>
);

const styles = StyleSheet.create({
  strip: { gap: 12, padding: 16, backgroundColor: Palette.memberYellow },
  texts: { flex: 1, gap: 4 },
});
