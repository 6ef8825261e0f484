/*
 * Shows a person's own profile and lets them edit it. GuestProfileScreen loads the user, works out
 * whether the shown number is verified and passes both to ProfilePage, which takes the form, its
 * errors and the save from useProfile and hands them to the field components. The photo is not
 * part of the form: it is changed through useProfilePhoto and read from user.avatar. One set of
 * refs lets the page scroll to a section, another puts the cursor into the field the opener asked
 * for.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { type CurrentUser, useGetUser } from '@/data/operations/people/currentUser';
import { useHeaderParams } from '@/flows/headers/useHeaderParams';
import { useProfilePhoto } from '@/flows/image-source/useProfilePhoto';
import { Palette } from '@/palette';
import { showAlert } from '@/platform/alert';
import { KeyboardScrollView } from '@/platform/keyboard';
import { failureJson } from '@/sections/auth/failureText';
import { UserVerifiedInfo } from '@/ui/badges/UserVerifiedInfo';
import { FooterButton } from '@/ui/buttons/FooterButton';
import { LoaderScreen } from '@/ui/feedback/LoaderScreen';
import { LabeledField } from '@/ui/fields/LabeledField';
import type { TextInputHandle } from '@/ui/fields/TextInput';
import { Divider } from '@/ui/layout/Divider';
import { useSectionLinks } from '@/ui/layout/useSectionLinks';
import { AdvancedOptions } from './AdvancedOptions';
import { FirstHearBlock } from './FirstHearBlock';
import { PersonalFields } from './PersonalFields';
import { PhoneField } from './PhoneField';
import { ProfileAvatar } from './ProfileAvatar';
import { ProfilePhotoGuideModal } from './ProfilePhotoGuideModal';
import { useProfile } from './useProfile';
import { VoluntaryFields } from './VoluntaryFields';

type Props = GuestScreenProps<'GuestProfile'>;

/**
 * Stands outside the components, so useProfilePhoto gets the same function on every render.
 */
const showFailure = (error: unknown) => showAlert('Error', failureJson(error));

/** Puts the cursor where the opener has sent the person. */
const useFirstFocus = ({ focusEmail, focusPhoneNumber }: NonNullable<Props['route']['params']> = {}) => {
  const emailField = useRef<TextInputHandle>(null);
  const phoneField = useRef<TextInputHandle>(null);
  useEffect(() => {
    // The address wins if both flags are set. With neither, field is undefined and the timer ends
    // without doing anything.
    const field = focusEmail ? emailField : focusPhoneNumber ? phoneField : undefined;
    // Gives the page 300 ms to open before the keyboard comes up. The ref is read when the timer
    // fires and not when it is set, and a field that is not mounted is passed over.
    const afterOpening = setTimeout(() => field?.current?.focus(), 300);
    // Keeps a page that is left within the 300 ms from asking for the focus afterwards.
    return () => clearTimeout(afterOpening);
  }, [focusEmail, focusPhoneNumber]);
  return { emailField, phoneField };
};

const ProfilePage = ({ user, route, navigation }: Props & { user: CurrentUser }) => {
  const isHost = !!route.params?.isHost;
  const { scroll, start, scrollTo } = useSectionLinks();
  // Maps the part names that useProfile passes to its callback to views on this page. The avatar
  // shares start, the ref of the whole content, so a fault there leads to the top.
  const parts = {
    avatar: start,
    names: useRef<View>(null),
    phone: useRef<View>(null),
    firstHear: useRef<View>(null),
  };
  const profile = useProfile(user, { route, navigation }, (part) => scrollTo(parts[part], 16));
  const { form, change, showErrors, saving, firstHear } = profile;
  const { uploading, changePhoto } = useProfilePhoto(user.id, showFailure);
  const { emailField, phoneField } = useFirstFocus(route.params);
  // One flag for both kinds of work: the photo is disabled during a save, and the footer button
  // shows as loading during an upload.
  const isBusy = uploading || saving;

  // Goes by the routes the current navigator really has and not by isHost, which is a mere route
  // param and may be absent. Without the route, the way leads through Host and its GuestView.
  const openDeletion = () => {
    // A host has the guest's screens in a stack of their own.
    if (navigation.getState().routeNames.includes('DeleteProfile')) navigation.navigate('DeleteProfile');
    else navigation.navigate('Host', { screen: 'GuestView', params: { screen: 'DeleteProfile' } });
  };

  return (
    <View style={styles.page}>
      <KeyboardScrollView ref={scroll}>
        <View ref={start} style={styles.content}>
          <ProfileAvatar
            url={user.avatar}
            onPress={changePhoto}
            disabled={isBusy}
            uploading={uploading}
            isMissed={showErrors && !user.avatar}
          />
          <UserVerifiedInfo userInfo={user} margin={{ bottom: 0 }} />
          <Divider />
          <View ref={parts.names} style={styles.part}>
            <PersonalFields profile={profile} emailField={emailField} />
          </View>
          <View ref={parts.phone}>
            <PhoneField
              user={user}
              isHost={isHost}
              value={form.phone}
              onChange={(phone) => change({ phone })}
              inputRef={phoneField}
            />
          </View>
          <LabeledField
            label="About you"
            multiline
            placeholder="Brief note to introduce yourself and your pup(s)"
            value={form.introduction}
            onChangeText={(introduction) => change({ introduction })}
          />
          <LabeledField
            label="Instagram username"
            autoCapitalize="none"
            autoCorrect={false}
            value={form.instagramUsername}
            onChangeText={(instagramUsername) => change({ instagramUsername })}
          />
          <Divider />
          <VoluntaryFields form={form} change={change} />
          {firstHear && <FirstHearBlock {...firstHear} ref={parts.firstHear} />}
          <Divider />
          <AdvancedOptions openDeletion={openDeletion} />
        </View>
      </KeyboardScrollView>
      <FooterButton
        title="Save changes"
        loading={isBusy}
        onPress={profile.save}
        onCancelPress={() => navigation.goBack()}
      />
    </View>
  );
};

/** Where somebody edits their own profile, as a guest or as a host. */
export const GuestProfileScreen = (props: Props) => {
  const { user, loading, error, refetch } = useGetUser();
  const [isGuideOpen, setIsGuideOpen] = useState(false);
  // The hooks stand before the early return for the loader, because React needs the same hooks on
  // every render. The guide's state lives here, beside the modal it opens.
  useHeaderParams({ pageTitle: 'My profile', onInfoPress: () => setIsGuideOpen(true) });
  // Asks for the user again on opening, while a user that is already known is shown meanwhile. A
  // failure is swallowed, so it does not get in the way of editing.
  useEffect(() => {
    refetch().catch(() => undefined);
  }, [refetch]);

  // ProfilePage is mounted with a user or not at all, so its hooks can read user.id and the form's
  // first values straight away.
  if (!user) return <LoaderScreen loading={loading} error={error} crashReport="Own profile" />;
  // The page shows the number that waits to be confirmed, not the one before.
  const phoneNumberVerified = !!user.phoneNumberVerified && !user.unconfirmedPhoneNumber;
  // Badge and phone field both get the corrected flag: phoneNumberVerified true with an
  // unconfirmed number waiting becomes false. The spread makes a new object on each render, so an
  // effect in the page that depended on user itself would run every time.
  return (
    <>
      <ProfilePage {...props} user={{ ...user, phoneNumberVerified }} />
      <ProfilePhotoGuideModal present={isGuideOpen} onClose={() => setIsGuideOpen(false)} />
    </>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.white },
  content: { gap: 24, paddingTop: 24, paddingHorizontal: 16, paddingBottom: 24 },
  part: { gap: 24 },
});
