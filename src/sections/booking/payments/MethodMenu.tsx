/*
 * Offers the actions for one saved payment method in a popup. For the default method the popup
 * holds an explanation in place of entries, and another icon opens it. The actions themselves
 * belong to the caller; this menu just closes and passes the choice on.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { PopupMenu } from '@/ui/popup/PopupMenu';
import type { ColorName } from '@/ui/styles/colors';
import { MediumP, RegularS1 } from '@/ui/text/variants';

interface MethodMenuProps {
  name: string;
  isDefault: boolean;
  onDefaultPress: () => void;
  onRemovePress: () => void;
}

/** What can be done with a payment method. The default one can only be replaced. */
export const MethodMenu = ({ name, isDefault, onDefaultPress, onRemovePress }: MethodMenuProps) => (
  <PopupMenu
    aria-label={`Options of ${name}`}
    width={220}
    anchor={isDefault ? <Icons.CloseIcon size={16} color={Palette.mediumGray} /> : <Icons.DotsIcon />}
  >
    {(close) => {
      // Neither entry is built here, so a default method can't be removed or set as default again
      // from this menu.
      if (isDefault) {
        return (
          <RegularS1 style={styles.item}>
            Your default payment method cannot be deleted. Please add a new one before removing this.
          </RegularS1>
        );
      }
      const item = (title: string, choose: () => void, color?: ColorName) => (
        <TouchableOpacity
          accessibilityRole="menuitem"
          onPress={() => {
            // Closing comes first: once a change is under way, PaymentsScreen replaces its list,
            // and this menu with it, by a loader.
            close();
            choose();
          }}
          style={styles.item}
        >
          <MediumP color={color}>{title}</MediumP>
        </TouchableOpacity>
      );
      return (
        <>
          {item('Set as default', onDefaultPress)}
          {item('Remove', onRemovePress, 'alertError500')}
        </>
      );
    }}
  </PopupMenu>
);

const styles = StyleSheet.create({
  item: { paddingVertical: 12, paddingHorizontal: 16 },
});
