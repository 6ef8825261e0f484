/*
 * Copies the address or the access instructions of a spot, then puts a note in the button's place
 * for a second. A successful copy sets `copied`, and that starts the timer which brings the button
 * back.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { crashlyticsError } from '@/data/analytics/crashReports';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { copyText } from '@/platform/clipboard';
import { Row } from '@/ui/layout/Row';
import { MediumS1 } from '@/ui/text/variants';
import type { VisitSpot } from './visit';

interface CopyButtonProps {
  spot: VisitSpot;
  /** Copies the spot's address, without it the access instructions. */
  address?: boolean;
}

/** Copies a text of the spot, and says so for a second. */
export const CopyButton = ({ spot, address }: CopyButtonProps) => {
  const [copied, setCopied] = useState(false);
  // The cleanup also stops the timer if the button leaves the screen within that second.
  useEffect(() => {
    if (!copied) return undefined;
    const timer = setTimeout(() => setCopied(false), 1000);
    return () => clearTimeout(timer);
  }, [copied]);

  // The note waits until the text has been copied. A failure is only reported, and the button
  // stays for another try.
  const copy = () => {
    copyText((address ? spot.fullAddress : spot.instructions) ?? '').then(
      () => setCopied(true),
      crashlyticsError,
    );
  };

  // While the note stands there is nothing to press, so the second can't be prolonged.
  if (copied)
    return (
      <Row style={styles.copied}>
        <Icons.CheckIcon size={24} color={Palette.alertSuccess500} />
        <MediumS1 color="alertSuccess500">Copied!</MediumS1>
      </Row>
    );
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={address ? 'Copy the address' : 'Copy the access instructions'}
      hitSlop={10}
      onPress={copy}
    >
      <Icons.CopyIcon />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({ copied: { gap: 4 } });
