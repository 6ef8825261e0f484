/*
 * Shows an icon and the credits available. A null or absent count goes on to inCredits as it is,
 * which decides the wording.
 */
import { StyleSheet } from 'react-native';
import { inCredits } from '@/data/rules/money';
import { Icons } from '@/icons/Icons';
import { Row } from '@/ui/layout/Row';
import { MediumP } from '@/ui/text/variants';

export const CreditsLine = ({ credits }: { credits?: number | null }) => (
  <Row style={styles.row}>
    <Icons.CreditsIcon />
    <MediumP>{`${inCredits(credits)} available`}</MediumP>
  </Row>
);

const styles = StyleSheet.create({
  row: { gap: 8 },
});
