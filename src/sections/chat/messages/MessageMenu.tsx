/*
 * Offers two actions, copying and liking, side by side in a floating menu at a given place. The
 * caller decides whether the menu is there at all: each entry calls `onClose` and then its own
 * action.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { FloatingMenu, type MenuPlace } from '@/ui/popup/FloatingMenu';
import { MediumS1 } from '@/ui/text/variants';

/**
 * Exported so that other code can reckon with the width at which the menu is drawn.
 */
export const MENU_WIDTH = 200;

interface MessageMenuProps {
  place: MenuPlace;
  onClose: () => void;
  onCopyPress: () => void;
  onLikePress: () => void;
}

/** What can be done with a message of the member. */
export const MessageMenu = ({ place, onClose, onCopyPress, onLikePress }: MessageMenuProps) => {
  const entry = (title: string, Icon: typeof Icons.CopyIcon, choose: () => void) => (
    <TouchableOpacity
      accessibilityRole="menuitem"
      onPress={() => {
        // Closing comes first, so an action that opens something else or fails doesn't leave the
        // menu standing.
        onClose();
        choose();
      }}
      style={styles.entry}
    >
      <Icon size={16} color={Palette.deepGray} />
      <MediumS1 margin={{ left: 8 }}>{title}</MediumS1>
    </TouchableOpacity>
  );
  return (
    <FloatingMenu place={place} width={MENU_WIDTH} aria-label="Message" onClose={onClose}>
      <View style={styles.entries}>
        {entry('Copy', Icons.CopyIcon, onCopyPress)}
        <View style={styles.line} />
        {entry('Like', Icons.LikeOutlineIcon, onLikePress)}
      </View>
    </FloatingMenu>
  );
};

const styles = StyleSheet.create({
  entries: { flexDirection: 'row' },
  entry: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: 44 },
  line: { width: 1, marginVertical: 8, backgroundColor: Palette.fogGray },
});
