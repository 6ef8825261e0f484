/*
 * Shows the login buttons, the sign-up sheet and the sign-up block on one scrolling page, inside a
 * small stack of their own. The provider wraps the navigation container, so SignUp can get the
 * function that opens the sheet from it. Because the provider stands outside the container, SignUp
 * passes its own navigation along when it opens the sheet, and hands the same one to the block.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator, type StackScreenProps } from '@react-navigation/stack';
import { ScrollView, StyleSheet } from 'react-native';
import { Palette } from '@/palette';
import {
  AppleLoginButton,
  EmailLoginButton,
  FacebookLoginButton,
  GoogleLoginButton,
} from '@/sections/auth/loginButtons';
import { SignUpBlock } from '@/sections/auth/sign-up/SignUpBlock';
import { SignUpProvider, useSignUpModal } from '@/sections/auth/sign-up/SignUpProvider';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { Row } from '@/ui/layout/Row';
import { SemiBoldM2 } from '@/ui/text/variants';

/**
 * The Record base makes every string a valid route name without parameters, but just the two names
 * below have a screen in this stack.
 */
interface Routes extends Record<string, undefined> {
  SignUp: undefined;
  Login: undefined;
}

const { Navigator, Screen } = createStackNavigator<Routes>();

const SignUp = ({ navigation }: StackScreenProps<Routes>) => {
  const openSheet = useSignUpModal();
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <SemiBoldM2>Login buttons</SemiBoldM2>
      <AppleLoginButton isLogin />
      <FacebookLoginButton />
      <GoogleLoginButton disabled />
      <EmailLoginButton />
      <Row self="stretch">
        <GoogleLoginButton withText={false} />
        <FacebookLoginButton withText={false} disabled />
        <AppleLoginButton withText={false} />
      </Row>
      <SemiBoldM2>SignUpModal</SemiBoldM2>
      <SecondaryButton title="Open the sheet" onPress={() => openSheet({ navigation })} />
      <SemiBoldM2>SignUpBlock</SemiBoldM2>
      <SignUpBlock navigation={navigation} />
    </ScrollView>
  );
};

/**
 * Gives the route name Login a target, since navigating to a name that has no screen would lead
 * nowhere.
 */
const Login = () => <SemiBoldM2>Here the sign-in opens.</SemiBoldM2>;

/** What signed-out people are offered on tabs and over screens. */
export const Page = () => (
  <SignUpProvider>
    <NavigationContainer documentTitle={{ enabled: false }}>
      <Navigator screenOptions={{ cardStyle: styles.card }}>
        <Screen name="SignUp" component={SignUp} />
        <Screen name="Login" component={Login} />
      </Navigator>
    </NavigationContainer>
  </SignUpProvider>
);

const styles = StyleSheet.create({
  card: { backgroundColor: Palette.white },
  page: { gap: 12, padding: 16 },
});
