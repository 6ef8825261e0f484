import { Platform, Switch } from 'react-native';
import { Palette } from '@/palette';
import { os } from '@/platform/os';

interface ColoredSwitchProps {
  value: boolean;
  onChange: (value: boolean) => void;
  disabled?: boolean;
  'aria-label'?: string;
}

export const ColoredSwitch = ({
  value,
  onChange,
  disabled = false,
  'aria-label': label,
}: ColoredSwitchProps) => {
  // From iOS 26 on the switch is drawn wider than the room it takes.
  const isWide = os === 'ios' && Number.parseInt(String(Platform.Version), 10) >= 26;
  return (
    <Switch
      // On phones this control takes no `aria-label`.
      accessibilityLabel={label}
      {...(os === 'web' && browserLook)}
      value={value}
      onValueChange={onChange}
      disabled={disabled}
      trackColor={trackColor}
      ios_backgroundColor={Palette.softGray}
      thumbColor="white"
      style={{ marginRight: isWide ? 12 : 0, opacity: os === 'web' && disabled ? 0.5 : 1 }}
    />
  );
};

const trackColor = { false: Palette.softGray, true: Palette.primaryGreen500 };

/** A browser has a property of its own for the thumb of a switch that is on. */
const browserLook = { activeThumbColor: 'white' };
