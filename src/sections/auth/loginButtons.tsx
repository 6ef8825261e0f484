/*
 * Builds the buttons for signing in or up from one base, `LoginButton`, which handles the look and
 * the pressed and disabled states. `serviceButton` binds a service's name, icon and color and
 * returns a component for it. Without its words a button becomes a tile, and `aria-label` still
 * names it for screen readers.
 */
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icons } from '@/icons/Icons';
import type { Icon } from '@/icons/standardIcon';
import { Palette } from '@/palette';
import { BoldP } from '@/ui/text/variants';

interface LoginButtonProps {
  onPress?: () => void;
  disabled?: boolean;
  /** Without its words the button is a tile that shares its row with others. */
  withText?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * What is fixed for a button, while `LoginButtonProps` holds what each place of use decides.
 */
interface Look {
  label: string;
  icon: Icon;
  color: string;
  /** Keeps a tile apart from the next one. */
  gap?: boolean;
}

/**
 * Disabled wins over pressed: the opacity is 0.5 when disabled, 0.8 while pressed and 1 otherwise.
 * The caller's `style` comes last and can override the rest.
 */
const LoginButton = ({
  label,
  icon: ServiceIcon,
  color,
  gap,
  onPress,
  disabled = false,
  withText = true,
  style,
}: LoginButtonProps & Look) => (
  <Pressable
    role="button"
    aria-label={label}
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [
      styles.button,
      { backgroundColor: color, opacity: disabled ? 0.5 : pressed ? 0.8 : 1 },
      !withText && [styles.tile, gap && styles.gap],
      style,
    ]}
  >
    <ServiceIcon color={Palette.white} />
    {withText && (
      <BoldP color="white" align="center" flex={1}>
        {label}
      </BoldP>
    )}
  </Pressable>
);

/**
 * Must be called outside of rendering, as it is below: each call makes a new component type, which
 * React would mount afresh.
 */
const serviceButton = (service: string, look: Omit<Look, 'label'>) => {
  // `look` and the label come after `rest` and so win over it. With "Google" the label is "Sign up
  // with Google", or "Sign in with Google" if `isLogin` is set.
  const ServiceButton = ({ isLogin = false, ...rest }: LoginButtonProps & { isLogin?: boolean }) => (
    <LoginButton {...rest} {...look} label={`Sign ${isLogin ? 'in' : 'up'} with ${service}`} />
  );
  // Without this, each service's component would carry the same name in React's tools.
  ServiceButton.displayName = `${service}LoginButton`;
  return ServiceButton;
};

/**
 * Has no `gap`, so as a tile it leaves no space to its right, where the other two services leave
 * 12.
 */
export const AppleLoginButton = serviceButton('Apple', { icon: Icons.AppleIcon, color: '#000' });
export const FacebookLoginButton = serviceButton('Facebook', {
  icon: Icons.FacebookIcon,
  color: '#3B5998',
  gap: true,
});
export const GoogleLoginButton = serviceButton('Google', {
  icon: Icons.GoogleIcon,
  color: '#D34836',
  gap: true,
});

/**
 * Its label is fixed to signing up, so there is no `isLogin` here.
 */
export const EmailLoginButton = (props: LoginButtonProps) => (
  <LoginButton
    {...props}
    label="Sign up with E-mail"
    icon={Icons.EmailOutlineIcon}
    color={Palette.primaryGreen500}
  />
);

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    height: 48,
    paddingHorizontal: 16,
    borderRadius: 6,
  },
  // `width` would win over the equal shares.
  tile: { flex: 1, width: 'auto' },
  gap: { marginRight: 12 },
});
