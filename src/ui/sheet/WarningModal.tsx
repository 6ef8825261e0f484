/*
 * Asks a yes or no question on a `CenteredCard`, with optional content between the question and
 * the two buttons. The no button closes through the owner's `onClose`, and the yes button only
 * reports, so the owner has to end `present` afterwards. While `loading` is true the card is busy
 * and can't be closed.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Palette } from '@/palette';
import { Button } from '../buttons/Button';
import { SecondaryButton } from '../buttons/SecondaryButton';
import { Row } from '../layout/Row';
import { SemiBoldP } from '../text/variants';
import { CenteredCard } from './CenteredCard';

/**
 * Doesn't extend the props of the sheet, so callers can't change the card's styles or header.
 */
interface WarningModalProps {
  present: boolean;
  onClose: () => void;
  /**
   * Reaches the sheet with the spread, like `present` and `onClose`.
   */
  onModalHide?: () => void;
  onSumbit: () => void;
  text: string;
  buttonTitle: string;
  secondaryButtonTitle: string;
  loading?: boolean;
  /** Draws what stands under the question. */
  subtext?: (openSupport?: () => void) => ReactNode;
  /**
   * Only handed on to `subtext`; without a `subtext` it has no effect.
   */
  openSupport?: () => void;
}

/** Asks yes or no before something is deleted or blocked. */
export const WarningModal = ({
  onSumbit,
  text,
  buttonTitle,
  secondaryButtonTitle,
  loading = false,
  subtext,
  openSupport,
  ...sheet
}: WarningModalProps) => (
  <CenteredCard {...sheet} busy={loading} bodyStyle={styles.card} containerStyle={styles.content}>
    <SemiBoldP role="heading" style={styles.text}>
      {text}
    </SemiBoldP>
    {subtext?.(openSupport)}
    <Row self="stretch" margin={{ vertical: 24 }} style={styles.buttons}>
      <SecondaryButton
        title={secondaryButtonTitle}
        size="large"
        titleColor="deepGray"
        disabled={loading}
        onPress={sheet.onClose}
        titleStyle={styles.title}
        style={styles.no}
      />
      <Button
        title={buttonTitle}
        loading={loading}
        onPress={onSumbit}
        titleStyle={styles.title}
        style={styles.yes}
      />
    </Row>
  </CenteredCard>
);

/**
 * `card` and `content` come later in the style lists than the defaults of `CenteredCard` and
 * `CommonModal`, so 8 and 12 replace its margin of 16 and radius of 8. The radius must not be 0,
 * or `CommonModal` no longer treats the sheet as a card. The buttons take 38% and 52% of the row,
 * and `space-between` leaves the other 10% as the gap.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 8, borderRadius: 12 },
  content: { padding: 24 },
  text: { width: '95%' },
  buttons: { justifyContent: 'space-between' },
  // Two lines of a long title fit into the button.
  title: { flexShrink: 1, fontSize: 14, lineHeight: 18 },
  no: { width: '38%', paddingHorizontal: 4 },
  yes: { width: '52%', backgroundColor: Palette.alertError500 },
});
