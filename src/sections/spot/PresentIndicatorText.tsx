import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { EXTEND_PRESENT } from '@/data/rules/spots/spotOptions';
import type { ColorName } from '@/ui/styles/colors';
import { MediumP, SemiBoldP } from '@/ui/text/variants';

interface PresentIndicatorTextProps {
  /** The host's answer; an entry's "yes" is good news. */
  text: string;
  isEntry?: boolean;
  /** Of the guests who saw or heard it; shows in place of the answer. */
  percentage?: number | null;
  isDistractionTest?: boolean;
  style?: StyleProp<ViewStyle>;
}

const COLORS: Record<string, ColorName> = {
  NO: 'alertSuccess500',
  SOMETIMES: 'alertWarning600',
  YES: 'alertError500',
  YES_CANNOT_CHANGE: 'alertError500',
};

const ENTRY_COLORS: Record<string, ColorName> = {
  NO: 'alertError500',
  SOMETIMES: 'alertWarning600',
  YES: 'alertSuccess500',
  YES_CANNOT_CHANGE: 'alertSuccess500',
};

/** Whether a distraction is present at a spot. */
export const PresentIndicatorText = ({
  text,
  isEntry = false,
  percentage,
  isDistractionTest = false,
  style,
}: PresentIndicatorTextProps) => {
  const hasShare = percentage != null;
  const content = hasShare ? `${percentage}% of guests saw/heard` : EXTEND_PRESENT[text];
  const letters = !hasShare && styles.capitals;
  return (
    <View style={style}>
      {isDistractionTest ? (
        <MediumP color="deepGray" style={letters}>
          {content}
        </MediumP>
      ) : (
        <SemiBoldP color={(isEntry ? ENTRY_COLORS : COLORS)[text]} style={letters}>
          {content}
        </SemiBoldP>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ capitals: { textTransform: 'capitalize' } });
