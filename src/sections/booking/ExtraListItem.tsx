import { Pressable, StyleSheet, View } from 'react-native';
import { inCredits } from '@/data/rules/formats';
import { Divider } from '@/ui/fields/Divider';
import { CheckBox } from '@/ui/marks/CheckBox';
import { MediumP, RegularS1 } from '@/ui/text/variants';

interface ExtraListItemProps<Extra> {
  item: Extra;
  checked?: boolean;
  /** Without it the row has no checkbox. */
  onChecked?: (item: Extra) => void;
  showBorder?: boolean;
  disabled?: boolean;
  /** Answers a press beside the checkbox, or on a disabled one. */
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
}: ExtraListItemProps<Extra>) => (
  <>
    <View style={styles.row}>
      {onChecked && (
        <Pressable accessible={false} onPress={onCheckPress} style={styles.check}>
          <View style={disabled && styles.passThrough}>
            <CheckBox
              aria-label={item.title ?? undefined}
              checked={checked}
              disabled={disabled}
              onChecked={() => onChecked(item)}
            />
          </View>
        </Pressable>
      )}
      <View style={styles.texts}>
        <View style={styles.row}>
          <MediumP flex={1}>{item.title}</MediumP>
          <MediumP align="right">{inCredits(item.price)}</MediumP>
        </View>
        <RegularS1 color="mediumGray">{item.description}</RegularS1>
      </View>
    </View>
    {showBorder ? <Divider margin={{ vertical: 16 }} /> : <View style={styles.space} />}
  </>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  check: { marginRight: 4 },
  passThrough: { pointerEvents: 'none' },
  texts: { flex: 1 },
  space: { height: 16 },
});
