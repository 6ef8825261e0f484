/*
 * Collects a picture and a description from a guest on the way to a booking. The outer screen
 * waits for the user and then mounts the form, which keeps the typed text in its own state. A
 * press on the footer button runs through the lock of the shared booking step: the text is checked
 * and sent off, the spot and the card are checked, and then the visit is either booked or handed
 * on to the rules screen. The picture goes its own way, uploaded as soon as it is picked, and
 * holds the footer button back meanwhile.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BookingParams } from '@/app/routes/booking';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { TrackEvent } from '@/data/analytics/events';
import { useOpeningReport } from '@/data/analytics/useOpeningReport';
import { DONE_FOR_GOOD } from '@/data/client/useOneAtATime';
import { type CurrentUser, useGetUser, useUpdateUser } from '@/data/operations/people/currentUser';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import { useProfilePhoto } from '@/flows/image-source/useProfilePhoto';
import { Palette } from '@/palette';
import { KeyboardScrollView } from '@/platform/keyboard';
import { FooterButton } from '@/ui/buttons/FooterButton';
import { Loader } from '@/ui/feedback/Loader';
import { MessageCard } from '@/ui/feedback/MessageCard';
import { Field } from '@/ui/fields/Field';
import { Labeled } from '@/ui/fields/Labeled';
import { checkSpotIsLive } from '../checkout/checkSpotIsLive';
import { useBookingStep } from './useBookingStep';
import { UserPhoto } from './UserPhoto';

type BookingProfileProps = GuestScreenProps<'BookingProfile', BookingParams>;

const ProfileForm = ({ user, route, navigation }: BookingProfileProps & { user: CurrentUser }) => {
  const { reservation, spot } = route.params;
  // Read from the user once, when the form mounts, so a later refetch does not overwrite what is
  // being typed. A null description starts as an empty string.
  const [about, setAbout] = useState(user.about ?? '');
  const [isRequired, setIsRequired] = useState(false);
  const { uploading, changePhoto } = useProfilePhoto(user.id);
  const { updateUser, loading: saving } = useUpdateUser();
  const step = useBookingStep(route.params, navigation, { openFrom: 'BookingProfileScreen' });

  const showFlashMessage = useFlashMessage();
  // Holds the way to close the message now on show. It starts as a function that does nothing, so
  // it can be called before there has been any message.
  const closeMessage = useRef(() => undefined as void);
  // The message does not close by itself, so it has to be taken down when the form unmounts. The
  // ref is read at that moment and gives the latest closer.
  useEffect(() => () => closeMessage.current(), []);

  // Resolves to DONE_FOR_GOOD once a booking went through, and to undefined wherever the guest
  // stays or may come back and press again.
  const goOn = async () => {
    closeMessage.current();
    if (!about) {
      setIsRequired(true);
      closeMessage.current = showFlashMessage({
        type: 'checkout',
        autoClose: false,
        title: 'Profile couldn’t be saved',
        description: 'Please fill in your description',
      });
      return undefined;
    }
    void updateUser({ variables: { id: user.id, about } });
    // The order matters: a card is asked for only if the spot check passes. A guest who adds no
    // card, or has left the screen by then, goes no further.
    if (!(await checkSpotIsLive(spot.id, navigation)) || !(await step.ensureCard())) return undefined;
    if (user.rulesAccepted) return (await step.book()) ? DONE_FOR_GOOD : undefined;
    // With newUser set, the rules screen books by itself after the guest accepts, using the same
    // reservation and spot.
    navigation.push('BookingRules', { newUser: true, continueBookingDetails: { reservation, spot } });
    return undefined;
  };

  // The error waits for a first press with an empty field. Typing "A" clears it, and deleting that
  // letter brings it back without another press.
  const isMissing = isRequired && !about;
  return (
    <View style={styles.screen}>
      <KeyboardScrollView>
        <View style={styles.content}>
          <UserPhoto
            avatar={user.avatar}
            loading={uploading}
            disabled={uploading || step.busy || saving}
            onImagePress={changePhoto}
          />
          <MessageCard
            type="success"
            text="Please upload a profile picture where your face is clearly visible. Sharing a clear image of yourself helps to build trust within the Fennock community, and helps hosts and guests recognize each other when meeting on properties. Max Size: 10 Mb"
          />
          <Labeled label="Add your guest profile description">
            <Field
              aria-label="Guest profile description"
              multiline
              placeholder="Brief note to introduce yourself and your pup(s)"
              value={about}
              onChangeText={setAbout}
              status={isMissing ? 'error' : undefined}
              statusText={isMissing ? 'This is required' : undefined}
            />
          </Labeled>
        </View>
      </KeyboardScrollView>
      <FooterButton
        title={step.hasCard && user.rulesAccepted ? 'Book' : 'Continue'}
        loading={step.busy}
        disabled={uploading || saving || step.disabled}
        onPress={() => void step.run(goOn)}
      />
    </View>
  );
};

/** Asks a guest who is about to book for a picture and a few words about themself. */
export const BookingProfileScreen = (props: BookingProfileProps) => {
  const { user } = useGetUser();
  useOpeningReport(
    { event: TrackEvent.Profile, view: 'checkout_profile_view', amplitude: 'checkoutprofileview' },
    !!user,
  );
  // The form mounts only with a loaded user, which lets it take its first text from user.about.
  return user ? <ProfileForm {...props} user={user} /> : <Loader />;
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  content: { gap: 24, padding: 16 },
});
