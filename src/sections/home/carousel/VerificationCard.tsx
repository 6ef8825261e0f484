/*
 * Draws a yellow card with an icon, a heading, a text that ends in the receiver, and a row of two
 * buttons. It keeps no state: the parent passes in loading and sentSuccessfully, and hears of
 * presses through onSendPress and onEditPress. Once sentSuccessfully is true, a check and "Link
 * sent!" take the place of the resend button, which leaves only the edit button to press.
 */
import type { ReactNode } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { CARD_BOTTOM, CARD_MARGINS } from '@/data/rules/measures';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { Row } from '@/ui/layout/Row';
import { MediumP, RegularP, SemiBoldP } from '@/ui/text/variants';

interface VerificationCardProps {
  icon: ReactNode;
  title: string;
  text: string;
  /** The number or address that the link went to. */
  receiver?: string | null;
  loading: boolean;
  sentSuccessfully: boolean;
  onSendPress: () => void;
  editTitle: string;
  onEditPress: () => void;
  /** Beside the titles of the buttons on a narrow phone. */
  narrowSpace: number;
}

/**
 * Measured once, when the module loads, so a window that changes its size later keeps the first
 * answer. A width of exactly 375 is not narrow.
 */
const isNarrow = Dimensions.get('window').width < 375;

/** Reminds of a link that was sent to confirm a number or an address. */
export const VerificationCard = ({
  icon,
  title,
  text,
  receiver,
  loading,
  sentSuccessfully,
  onSendPress,
  editTitle,
  onEditPress,
  narrowSpace,
}: VerificationCardProps) => {
  // Shared by both buttons, so that they shrink together. The caller's narrowSpace has no effect
  // from a width of 375 up.
  const space = { paddingHorizontal: isNarrow ? narrowSpace : 24 };
  return (
    <View style={styles.card}>
      <Row style={styles.title}>
        {icon}
        <SemiBoldP role="heading">{title}</SemiBoldP>
      </Row>
      <RegularP>
        {text} <SemiBoldP>{receiver}</SemiBoldP>
      </RegularP>
      <Row self="stretch" content="space-between">
        {sentSuccessfully ? (
          <Row style={styles.title}>
            <Icons.CheckIcon color={Palette.primaryGreen500} />
            <MediumP color="primaryGreen500">Link sent!</MediumP>
          </Row>
        ) : (
          <SecondaryButton title="Resend link" loading={loading} onPress={onSendPress} style={space} />
        )}
        <SecondaryButton title={editTitle} onPress={onEditPress} style={space} />
      </Row>
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    gap: 12,
    marginHorizontal: CARD_MARGINS,
    marginBottom: CARD_BOTTOM,
    padding: 16,
    borderRadius: 16,
    backgroundColor: Palette.lightYellow,
  },
  title: { gap: 8 },
});
