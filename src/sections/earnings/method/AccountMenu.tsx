/*
 * Opens a small menu from a dots icon, with one item for managing the account and one for
 * unlinking it. A press stores the choice with `useAfterHide` and closes the popup; the popup
 * reports through `onModalHide` when it has gone.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Icons } from '@/icons/Icons';
import { PopupMenu } from '@/ui/popup/PopupMenu';
import { useAfterHide } from '@/ui/sheet/useAfterHide';
import type { ColorName } from '@/ui/styles/colors';
import { MediumP } from '@/ui/text/variants';

interface AccountMenuProps {
  onManagePress: () => void;
  onUnlinkPress: () => void;
}

/** What can be done with the payout account, once the menu has gone. */
export const AccountMenu = ({ onManagePress, onUnlinkPress }: AccountMenuProps) => {
  // Unlinking opens another sheet, and iOS can fail to present a modal while an earlier one is
  // still being dismissed.
  const { afterHide, onModalHide } = useAfterHide();
  return (
    <PopupMenu
      aria-label="Options of the payout account"
      width={220}
      anchor={<Icons.DotsIcon />}
      onModalHide={onModalHide}
    >
      {(close) => {
        // Built inside the render callback because each item needs the popup's own `close`.
        const item = (title: string, choose: () => void, color?: ColorName) => (
          <TouchableOpacity
            accessibilityRole="menuitem"
            onPress={() => {
              // Stored before closing, so that the choice is already there when the hiding is
              // reported.
              afterHide(choose);
              close();
            }}
            style={styles.item}
          >
            <MediumP color={color}>{title}</MediumP>
          </TouchableOpacity>
        );
        return (
          <>
            {item('Manage in Stripe', onManagePress)}
            {item('Unlink Stripe account', onUnlinkPress, 'alertError500')}
          </>
        );
      }}
    </PopupMenu>
  );
};

const styles = StyleSheet.create({
  item: { paddingVertical: 12, paddingHorizontal: 16 },
});
