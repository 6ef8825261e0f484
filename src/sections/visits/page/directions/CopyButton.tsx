import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { crashlyticsError } from '@/data/analytics/crashReports';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { IconButton } from '@/ui/buttons/IconButton';
import { copyText } from '@/platform/clipboard';
import type { VisitSpot } from '@/sections/booking/visit';
import { MediumS1 } from '@/ui/text/variants';

interface CopyButtonProps {
  spot: VisitSpot;
  /** Copies the spot's address, without it the access instructions. */
  address?: boolean;
}

/** Copies a text of the spot, and says so for a second. */
export const CopyButton = ({ spot, address }: CopyButtonProps) => {
  const [copied, setCopied] = useState(false);
  useEffect(() => {
    if (!copied) return undefined;
    const timer = setTimeout(() => setCopied(false), 1000);
    return () => clearTimeout(timer);
  }, [copied]);

  const copy = () => {
    copyText((address ? spot.fullAddress : spot.instructions) ?? '').then(
      () => setCopied(true),
      crashlyticsError,
    );
  };

  return (
    <View style={styles.box}>
      {copied ? (
        <>
          <Icons.CheckIcon size={24} color={Palette.alertSuccess500} />
          <MediumS1 color="alertSuccess500" style={styles.copied}>
            Copied!
          </MediumS1>
        </>
      ) : (
        <IconButton aria-label={address ? 'Copy the address' : 'Copy the access instructions'} onPress={copy}>
          <Icons.CopyIcon />
        </IconButton>
      )}
    </View>
  );
};

// The box keeps its size, or the text beside it would wrap anew and the page jump.
const styles = StyleSheet.create({
  box: { width: 52, height: 24, alignItems: 'flex-end' },
  copied: { position: 'absolute', top: 24, right: 0 },
});
