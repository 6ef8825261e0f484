/*
 * Lists the first few extras that can be booked with a visit, each with its price in credits, and
 * a button that leads to the rest.
 */
import { StyleSheet, View } from 'react-native';
import type { Spot } from '@/data/operations/records';
import { inCredits } from '@/data/rules/money';
import { Icons } from '@/icons/Icons';
import { WideButton } from '@/ui/buttons/WideButton';
import { Row } from '@/ui/layout/Row';
import { RegularP, SemiBoldP } from '@/ui/text/variants';
import { SpotSection } from './SpotSection';

interface ExtraItemProps {
  /** The price is in credits. */
  extra: { title?: string | null; price?: number | null; description?: string | null };
}

/** Something that a guest can book with the visit. */
const ExtraItem = ({ extra: { title, price, description } }: ExtraItemProps) => (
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
 * With 5 extras, 3 rows and "Show all 5 extras" appear; with exactly 3 there is no button.
 */
const SHOWN = 3;

export const ExtrasSection = ({ spot, onShowAllPress }: { spot: Spot; onShowAllPress: () => void }) => {
  const extras = spot.extras ?? [];
  // A missing list and an empty one both drop the whole section, so no title is left standing
  // alone.
  if (!extras.length) return null;
  return (
    <SpotSection title="Extras">
      <View style={{ gap: 16 }}>
        {extras.slice(0, SHOWN).map((extra) => (
          <ExtraItem key={extra.id} extra={extra} />
        ))}
        {extras.length > SHOWN && (
          <WideButton title={`Show all ${extras.length} extras`} onPress={onShowAllPress} />
        )}
      </View>
    </SpotSection>
  );
};

/**
 * `flex: 1` gives the texts the width beside the icon. Within it the title takes what the price
 * leaves, which keeps the price at the right edge.
 */
const styles = StyleSheet.create({ row: { gap: 16 }, texts: { flex: 1 }, title: { gap: 8 } });
