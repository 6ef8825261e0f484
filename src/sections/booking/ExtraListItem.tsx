/*
 * Lays out an extra's title, price and description, with a checkbox in front when the caller
 * passes onChecked. It keeps no state: the caller holds the choice and hands it back as checked. A
 * press on the line and one on the box lead to the same toggle.
 */
import { StyleSheet, View } from 'react-native';
import { inCredits } from '@/data/rules/money';
import { CheckBox } from '@/ui/fields/CheckBox';
import { CheckLine } from '@/ui/fields/CheckLine';
import { Divider } from '@/ui/layout/Divider';
import { MediumP, RegularS1 } from '@/ui/text/variants';

interface ExtraListItemProps<Extra> {
  item: Extra;
  checked?: boolean;
  /** Without it the row has no checkbox. */
  onChecked?: (item: Extra) => void;
  showBorder?: boolean;
  /**
   * A press on the row then goes to onCheckPress instead of onChecked.
   */
  disabled?: boolean;
  /** Answers a press on a disabled one. */
  onCheckPress?: () => void;
}

interface ExtraFields {
  title?: string | null;
  /** In credits. */
  price?: number | null;
  description?: string | null;
}

/** One of the things that a spot offers beside the visit itself. */
export const ExtraListItem = <Extra extends ExtraFields>({
  item,
  checked = false,
  onChecked,
  showBorder = false,
  disabled,
  onCheckPress,
}: ExtraListItemProps<Extra>) => {
  const texts = (
    <View style={styles.texts}>
      <View style={styles.row}>
        <MediumP flex={1}>{item.title}</MediumP>
        <MediumP align="right">{inCredits(item.price)}</MediumP>
      </View>
      <RegularS1 color="mediumGray">{item.description}</RegularS1>
    </View>
  );
  // Hands over the item, not the new state, so the caller decides whether it is being added or
  // removed.
  const toggle = () => onChecked?.(item);
  return (
    <>
      {onChecked ? (
        <CheckLine onPress={disabled ? onCheckPress : toggle} style={styles.row}>
          <View style={[styles.check, disabled && styles.passThrough]}>
            <CheckBox
              aria-label={item.title ?? undefined}
              checked={checked}
              disabled={disabled}
              onChecked={toggle}
            />
          </View>
          {texts}
        </CheckLine>
      ) : (
        <View style={styles.row}>{texts}</View>
      )}
      {showBorder ? <Divider margin={{ vertical: 16 }} /> : <View style={styles.space} />}
    </>
  );
};

/**
 * With passThrough a disabled checkbox takes no touches itself, which leaves them to the line
 * around it, and so to onCheckPress.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  check: { marginRight: 4 },
  passThrough: { pointerEvents: 'none' },
  texts: { flex: 1 },
  space: { height: 16 },
});
