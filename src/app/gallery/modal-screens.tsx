/*
 * Runs a small stack navigator of its own to show modal screens over a start page. The `SCREENS`
 * table drives both sides: `Start` makes a button from each key, and `Page` registers a screen
 * under the same key, so a press navigates to a route that is sure to exist. The alert is the
 * exception, as it is no route but is shown from local state in `Start`.
 */
import { NavigationContainer, NavigationIndependentTree, useNavigation } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { type PropsWithChildren, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { modalInterpolator } from '@/flows/headers/transitions';
import {
  BasicScreenModal,
  ScreenModalBody,
  ScreenModalFooter,
  ScreenModalHeader,
} from '@/flows/modal-screens/BasicScreenModal';
import { CustomAlert } from '@/flows/modal-screens/CustomAlert';
import { Button } from '@/ui/buttons/Button';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { Field } from '@/ui/fields/Field';
import { MediumP, RegularP, SemiBoldM1, SemiBoldP } from '@/ui/text/variants';

/**
 * The open record lets any string be a route name, which is needed since the names come from the
 * table's keys; `undefined` says that no route takes parameters.
 */
const { Navigator, Screen } = createStackNavigator<Record<string, undefined>>();

const LINES = Array.from({ length: 40 }, (_, line) => `Line ${line + 1}`);

/**
 * Reads `SCREENS`, which is declared further down. That works because the body runs on render,
 * after the whole module has been evaluated.
 */
const Start = () => {
  const { navigate } = useNavigation<{ navigate: (name: string) => void }>();
  const [present, setPresent] = useState(false);
  // Passed both to the alert's `onClose` and to its button, so either way out leaves the same
  // state.
  const close = () => setPresent(false);
  return (
    <View style={styles.page}>
      <SemiBoldM1>Modal screens</SemiBoldM1>
      {Object.keys(SCREENS).map((name) => (
        <SecondaryButton key={name} title={name} onPress={() => navigate(name)} />
      ))}
      <SecondaryButton title="Alert" onPress={() => setPresent(true)} />
      <CustomAlert present={present} onClose={close}>
        <SemiBoldP>Photos are uploading</SemiBoldP>
        <RegularP margin={{ vertical: 16 }}>Leaving this page will cancel the photo upload process.</RegularP>
        <Button title="Stay on this screen" onPress={close} />
      </CustomAlert>
    </View>
  );
};

const Footer = ({ children }: PropsWithChildren) => <View style={styles.footer}>{children}</View>;

/**
 * Adding an entry adds a button and a route together. "Start" can't be a key, because the
 * navigator already has a screen of that name and names must be unique. The components are created
 * once, at module level; made during a render, they would be new types each time and their screens
 * would lose their state.
 */
const SCREENS = {
  Short: () => (
    <BasicScreenModal title="Add phone number" rightButton={<MediumP color="primaryGreen500">Save</MediumP>}>
      <ScreenModalBody>
        <Field placeholder="Phone number" />
      </ScreenModalBody>
      <ScreenModalFooter>
        <Footer>
          <Button title="Save" />
        </Footer>
      </ScreenModalFooter>
    </BasicScreenModal>
  ),
  Full: () => (
    <BasicScreenModal title="Little on a full screen" fullScreen>
      <ScreenModalBody>
        <RegularP>One line</RegularP>
      </ScreenModalBody>
      <ScreenModalFooter>
        <Footer>
          <Button title="Save" />
        </Footer>
      </ScreenModalFooter>
    </BasicScreenModal>
  ),
  // Has no `title` and places a `ScreenModalHeader` among the children instead, with 40 lines and
  // no footer.
  Long: () => (
    <BasicScreenModal>
      <ScreenModalHeader />
      <ScreenModalBody>
        {LINES.map((line) => (
          <RegularP key={line}>{line}</RegularP>
        ))}
      </ScreenModalBody>
    </BasicScreenModal>
  ),
};

/**
 * The independent tree cuts these routes off from any navigation around the page, so the container
 * may keep its own state and `navigate` in `Start` reaches only the screens below. The table's
 * screens are transparent modals, which leaves `Start` visible behind them; an opaque presentation
 * would hide it.
 */
export const Page = () => (
  <NavigationIndependentTree>
    <NavigationContainer>
      <Navigator screenOptions={{ headerShown: false }}>
        <Screen name="Start" component={Start} />
        {Object.entries(SCREENS).map(([name, component]) => (
          <Screen
            key={name}
            name={name}
            component={component}
            options={{
              presentation: 'transparentModal',
              cardOverlayEnabled: true,
              cardStyleInterpolator: modalInterpolator,
            }}
          />
        ))}
      </Navigator>
    </NavigationContainer>
  </NavigationIndependentTree>
);

const styles = StyleSheet.create({
  page: { gap: 12, padding: 16 },
  footer: { padding: 16 },
});
