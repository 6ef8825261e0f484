/*
 * Shows a warning for an amenity whose component has an entry in AMENITIES_CALLOUT_TEXT. Except
 * for Indoor, the text stops in mid-sentence and the pressable "safety tips!" completes it, so the
 * two have to be worded together.
 */
import { StyleSheet } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { textUnderline } from '@/ui/styles/shadows';
import { RegularS1 } from '@/ui/text/variants';
import { AMENITIES_CALLOUT_TEXT } from './categories';

interface AmenityCalloutProps {
  component?: string | null;
  onTipsPress: () => void;
}

/** What to mind about water and rooms. */
export const AmenityCallout = ({ component, onTipsPress }: AmenityCalloutProps) => {
  // A null or empty component stops at the `&&`, and one without an entry gives undefined. The
  // check below treats them alike.
  const text = component && AMENITIES_CALLOUT_TEXT[component];
  if (!text) return null;
  return (
    <Row items="flex-start" self="stretch" style={styles.callout}>
      <Icons.WarningIcon color={Palette.alertWarning500} />
      <RegularS1 flex={1}>
        {text}
        {component !== 'Indoor' && (
          <RegularS1 onPress={onTipsPress} style={textUnderline}>
            safety tips!
          </RegularS1>
        )}
      </RegularS1>
    </Row>
  );
};

const styles = StyleSheet.create({
  callout: {
    gap: 12,
    marginBottom: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: Palette.showWhite,
  },
});
