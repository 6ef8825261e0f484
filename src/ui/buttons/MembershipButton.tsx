/*
 * Builds a filled button on TitleButton, with its own colours for rest, press and the blocked
 * states.
 */
import { StyleSheet } from 'react-native';
import { Palette } from '@/palette';
import { MediumP } from '../text/variants';
import { TitleButton, type TitleButtonProps } from './TitleButton';

/** The golden call to become a member. */
export const MembershipButton = ({ title, style, ...rest }: TitleButtonProps) => {
  // Disabled and loading win over a press. The result stands after the caller's `style` in `look`,
  // so a `backgroundColor` given there has no effect.
  const fill = (pressed: boolean) => {
    if (rest.disabled || rest.loading) return Palette.lightGray;
    return pressed ? Palette.alertWarning600 : Palette.alertWarning500;
  };
  return (
    <TitleButton
      {...rest}
      spinnerColor={Palette.white}
      look={(pressed) => [styles.button, style, { backgroundColor: fill(pressed) }]}
    >
      <MediumP align="center">{title}</MediumP>
    </TitleButton>
  );
};

const styles = StyleSheet.create({
  button: { width: '100%', height: 48, borderRadius: 6 },
});
