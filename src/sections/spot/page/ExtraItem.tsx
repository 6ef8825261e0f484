/*
 * Renders an extra as a row: a check mark, then the title and price on one line with the
 * description under them.
 */
import { StyleSheet, View } from 'react-native';
import { inCredits } from '@/data/rules/money';
import { Icons } from '@/icons/Icons';
import { Row } from '@/ui/layout/Row';
import { RegularP, SemiBoldP } from '@/ui/text/variants';

/**
 * The fields may be null or missing. An empty description drops its line, while the price goes to
 * inCredits as it is.
 */
interface ExtraItemProps {
  /** The price is in credits. */
  extra: { title?: string | null; price?: number | null; description?: string | null };
}

/** Something that a guest can book with the visit. */
export const ExtraItem = ({ extra: { title, price, description } }: ExtraItemProps) => (
  <Row self="stretch" items="flex-start" style={styles.row}>
    <Icons.CheckmarkOutlineIcon size={24} />
    <View style={styles.texts}>
      <Row self="stretch" items="flex-start" style={styles.title}>
        <SemiBoldP flex={1}>{title}</SemiBoldP>
        <RegularP color="primaryGreen500">{inCredits(price)}</RegularP>
      </Row>
      {!!description && <RegularP color="deepGray">{description}</RegularP>}
    </View>
  </Row>
);

/**
 * The texts take the width beside the icon, so a long description wraps there.
 */
const styles = StyleSheet.create({ row: { gap: 16 }, texts: { flex: 1 }, title: { gap: 8 } });
