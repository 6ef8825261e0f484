/*
 * Draws two floating panels, one with the position button and one with the zoom pair. The buttons
 * keep no state and don't move the map themselves: each press goes out through a callback, and the
 * caller decides how far a zoom step goes and when zooming out has reached its limit.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import type { Icon as IconToDraw } from '@/icons/standardIcon';
import { Palette } from '@/palette';
import { Divider } from '@/ui/layout/Divider';
import { shadowStyle } from '@/ui/styles/shadows';

interface MapButtonProps {
  label: string;
  Icon: IconToDraw;
  /**
   * Left out, the button works. When true it stops presses, tells assistive technology so and
   * turns the icon to the softer gray.
   */
  disabled?: boolean;
  onPress: () => void;
}

const MapButton = ({ label, Icon, disabled, onPress }: MapButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-label={label}
    aria-disabled={disabled}
    disabled={disabled}
    onPress={onPress}
    style={styles.button}
  >
    <Icon color={disabled ? Palette.softGray : Palette.deepGray} />
  </TouchableOpacity>
);

interface MapButtonsProps {
  onPositionPress: () => void;
  /**
   * One callback serves both zoom buttons, so the direction is what tells the presses apart.
   */
  onZoomPress: (direction: 'zoom-in' | 'zoom-out') => void;
  zoomOutDisabled: boolean;
}

/** At the lower right of the map. */
export const MapButtons = ({ onPositionPress, onZoomPress, zoomOutDisabled }: MapButtonsProps) => (
  <View style={styles.column}>
    <View style={styles.panel}>
      <MapButton label="My position" Icon={Icons.PositionOutlineIcon} onPress={onPositionPress} />
    </View>
    <View style={styles.panel}>
      <MapButton label="Zoom in" Icon={Icons.AddIcon} onPress={() => onZoomPress('zoom-in')} />
      <Divider />
      <MapButton
        label="Zoom out"
        Icon={Icons.LineIcon}
        disabled={zoomOutDisabled}
        onPress={() => onZoomPress('zoom-out')}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  column: { position: 'absolute', right: 8, bottom: 16, gap: 8 },
  panel: { ...shadowStyle, borderRadius: 8, backgroundColor: Palette.white },
  button: { alignItems: 'center', justifyContent: 'center', width: 40, height: 40 },
});
