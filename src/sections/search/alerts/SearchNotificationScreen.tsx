/*
 * Shows the form with which a guest turns alerts for new spots on or off. The outer screen waits
 * for the user, then SpotAlertForm hands the saved alert, the route parameters and a way to leave
 * to useSpotAlertForm, which holds all the state. The switch decides between the fields and a
 * notice, while the footer saves in both cases, since turning alerts off has to reach the server
 * too.
 */
import { StyleSheet, View } from 'react-native';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { useGetUser } from '@/data/operations/people/currentUser';
import { useLeave } from '@/flows/navigation/useLeave';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { KeyboardScrollView } from '@/platform/keyboard';
import { FooterButton } from '@/ui/buttons/FooterButton';
import { Loader } from '@/ui/feedback/Loader';
import { ColoredSwitch } from '@/ui/fields/ColoredSwitch';
import { Row } from '@/ui/layout/Row';
import { MediumP, RegularP, SemiBoldM2 } from '@/ui/text/variants';
import { SpotAlertFields } from './SpotAlertFields';
import { useSpotAlertForm } from './useSpotAlertForm';

type Props = GuestScreenProps<'SearchNotification'>;

/**
 * A link may bring no parameters, and the hook takes them apart at once, hence the empty default.
 * The function from useLeave runs only after the update has succeeded.
 */
const SpotAlertForm = ({ navigation, route: { params = {} } }: Props) => {
  const { user } = useGetUser();
  const form = useSpotAlertForm(user?.spotAlert, params, useLeave(navigation));
  // Turning alerts off unmounts the fields, so switchAlerts copies the typed place into the form's
  // state first.
  const { active } = form.settings;
  return (
    <View style={styles.screen}>
      <KeyboardScrollView contentContainerStyle={styles.content}>
        <Row self="stretch" content="space-between">
          <MediumP flex={1}>Notify me about new spots</MediumP>
          <ColoredSwitch aria-label="Notify me about new spots" value={active} onChange={form.switchAlerts} />
        </Row>
        {active ? (
          <SpotAlertFields form={form} />
        ) : (
          <View style={styles.disabled}>
            <Icons.BellOffOutlineIcon size={48} color={Palette.lightGray} />
            <SemiBoldM2 align="center">New spot alerts are disabled</SemiBoldM2>
            <RegularP align="center" color="mediumGray">
              You won't receive any notification when new spots are added in your area
            </RegularP>
          </View>
        )}
      </KeyboardScrollView>
      <FooterButton
        title="Save alert"
        loading={form.saving}
        onPress={() => void form.save()}
        onCancelPress={() => navigation.goBack()}
      />
    </View>
  );
};

/** Tells the guest when new spots appear near a place. A link may open it before the guest is known. */
export const SearchNotificationScreen = (props: Props) => {
  // The form reads the saved alert once, when it mounts. Mounted before the user is there, it
  // would keep its defaults, such as active false, and a save would write them over the saved
  // alert.
  const { loading } = useGetUser();
  return loading ? <Loader /> : <SpotAlertForm {...props} />;
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  content: { flexGrow: 1, gap: 16, padding: 16, paddingBottom: 24 },
  disabled: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 16 },
});
