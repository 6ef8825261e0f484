import { StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { IconButton } from '@/ui/buttons/IconButton';
import { Row } from '@/ui/layout/Row';
import { capitalizeFirstLetter } from '@/ui/text/capitals';
import { RegularP } from '@/ui/text/variants';

interface SelectedItemProps {
  breed: string;
  /** Without it the value stays. */
  deleteItem?: () => void;
}

/** A chosen value, with a cross that takes it out. */
export const SelectedItem = ({ breed, deleteItem }: SelectedItemProps) => {
  const text = capitalizeFirstLetter(breed);
  return (
    <Row style={styles.tag}>
      <View style={styles.text}>
        <RegularP>{text}</RegularP>
      </View>
      <IconButton
        aria-label={`Remove ${text}`}
        hitSlop={CROSS_AREA}
        disabled={!deleteItem}
        onPress={deleteItem}
        style={styles.cross}
      >
        <Icons.CloseOutlineIcon size={8} />
      </IconButton>
    </Row>
  );
};

const CROSS_AREA = { top: 8, bottom: 8, left: 8, right: 8 };

const styles = StyleSheet.create({
  // A press beside the cross is for the field beneath.
  tag: {
    maxWidth: '100%',
    paddingLeft: 8,
    borderRadius: 4,
    backgroundColor: Palette.showWhite,
    pointerEvents: 'box-none',
  },
  text: { flexShrink: 1, pointerEvents: 'none' },
  cross: { padding: 10 },
});
