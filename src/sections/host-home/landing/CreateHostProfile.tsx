/*
 * Presents hosting as one long scrolling page and repeats the way to start between its sections.
 * Someone not signed in gets the sign-up form near the top; anyone else gets a button there. The
 * form and the buttons share one lock, and `useCreateHost` handles the presses of the buttons. The
 * rest is fixed content from the neighbouring components and texts, so the state to watch is the
 * user, the lock and the choice between form and button.
 */
import { Image } from 'expo-image';
import { useEffect, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { crashlyticsLog } from '@/data/analytics/crashReports';
import { useOpeningReport } from '@/data/analytics/useOpeningReport';
import { Palette } from '@/palette';
import { KeyboardScrollView } from '@/platform/keyboard';
import { useSignInLock } from '@/sections/auth/useSignInLock';
import { Button } from '@/ui/buttons/Button';
import { SmallLogo } from '@/ui/images/SmallLogo';
import { Text } from '@/ui/text/Text';
import { BoldM2, RegularM2, RegularP, RegularS2, SemiBoldM1 } from '@/ui/text/variants';
import { SocialMediaWidget } from '@/ui/touchables/SocialMediaWidget';
import { HostFAQ } from './HostFAQ';
import { HostingSteps } from './HostingSteps';
import { HostSignUp } from './HostSignUp';
import { IconPoints } from './IconPoints';
import { LAST_STEPS, PROMISES, REASONS } from './landingTexts';
import { ReviewsCarousel } from './ReviewsCarousel';
import { SafetyStrip } from './SafetyStrip';
import { SpotTypeCards } from './SpotTypeCards';
import { TagsList } from './TagsList';
import { useCreateHost } from './useCreateHost';
import { VideosCarousel } from './VideosCarousel';

/** Where the sign-up form's fields and button stand. */
const FORM_TOP = 380;

/**
 * Gives every section title the heading role, so that screen readers can move between them.
 */
const Heading = ({ children }: { children: string }) => <SemiBoldM1 role="heading">{children}</SemiBoldM1>;

/** Tells of hosting, and makes a host of whoever wants to be one. */
export const CreateHostProfile = ({ navigation }: GuestScreenProps<'CreateHostProfile'>) => {
  const page = useRef<ScrollView>(null);
  // One lock for the whole page. While it is busy every start button shows as loading, whichever
  // of them was pressed.
  const lock = useSignInLock();
  // Does nothing while the scroll view isn't mounted.
  const scrollTo = (y: number) => page.current?.scrollTo({ y, animated: true });
  // The last argument scrolls back to the top of the page, where the form stands when it is shown.
  const { user, onCreateHost } = useCreateHost(navigation, lock, () => scrollTo(0));
  // Whoever signs in on this page is led away from it by the form itself.
  const [showsForm] = useState(!user?.id);

  // No user or lock is needed for these two; they report that the page was opened.
  useOpeningReport({ view: 'host_landing_page_view' });
  useEffect(() => crashlyticsLog('Create host profile screen'), []);

  // A plain function that returns an element, not a component: defined inside the render, a
  // component would be a new type each time and remount its button. The default title also applies
  // when `undefined` is passed, which the first button below relies on.
  const startButton = (title = 'Start hosting for free') => (
    <Button title={title} loading={lock.busy} onPress={onCreateHost} />
  );

  // Only the first button changes its title for someone already in host mode; the later ones keep
  // the default. They are there for a visitor who sees the form too, and call the same
  // `onCreateHost`. `FORM_TOP` is a fixed offset for the form's `scrollToSubmitButton`, so a
  // change in the height of anything above the form, such as the image, the arch or the title,
  // calls for a new value.
  return (
    <KeyboardScrollView ref={page} showsVerticalScrollIndicator={false} style={styles.page}>
      <Image
        accessibilityLabel=""
        source={require('../../../../assets/host-landing/host-with-dog.jpg')}
        contentFit="cover"
        style={styles.top}
      />
      <View style={styles.arch}>
        <SmallLogo />
      </View>
      <View style={[styles.section, styles.start]}>
        <Text role="heading" size="l2" family="Bold" align="center">
          Host a private dog park on your land
        </Text>
        <RegularM2 align="center" margin={{ bottom: 8 }}>
          Start earning up to <BoldM2 color="primaryGreen500">$3,000</BoldM2> per month
        </RegularM2>
        {showsForm ? (
          <HostSignUp navigation={navigation} lock={lock} scrollToSubmitButton={() => scrollTo(FORM_TOP)} />
        ) : (
          startButton(user?.hostMode ? 'Complete your listing' : undefined)
        )}
      </View>
      <SafetyStrip />
      <View style={styles.section}>
        <Heading>Why host with Fennock</Heading>
        <IconPoints points={REASONS} />
        {startButton()}
      </View>
      <View style={styles.reviews}>
        <ReviewsCarousel />
      </View>
      <View style={styles.section}>
        <Heading>How hosting works</Heading>
        <HostingSteps />
        {startButton()}
      </View>
      <View style={[styles.section, styles.spotTypes]}>
        <Heading>Our most popular spot types</Heading>
        <SpotTypeCards />
        {startButton()}
      </View>
      <View style={styles.section}>
        <Heading>We’ve got your back!</Heading>
        <IconPoints points={PROMISES} />
        {startButton()}
        <Heading>Hear from our hosts</Heading>
      </View>
      <VideosCarousel />
      <View style={styles.section}>
        <Heading>Create your spot now!</Heading>
        <IconPoints points={LAST_STEPS} />
        {startButton()}
        <Heading>Frequently asked questions</Heading>
      </View>
      <HostFAQ />
      <Image
        accessibilityLabel=""
        source={require('../../../../assets/host-landing/dog-business.jpg')}
        contentFit="cover"
        style={[styles.top, styles.business]}
      />
      <View style={styles.section}>
        <Heading>Are you ready to earn up to $3,000 per month by helping dogs?</Heading>
        {startButton()}
        <Image
          accessibilityLabel=""
          source={require('../../../../assets/host-landing/host-earnings.jpg')}
          contentFit="cover"
          style={[styles.top, styles.earnings]}
        />
        <Heading>Own a local dog business? Hosting can help you grow!</Heading>
        <RegularP>
          Many of our hosts already work with dogs. They use their spot between their own appointments, and
          guests who come for a visit come back as customers.
        </RegularP>
        <TagsList />
        {startButton()}
        <SocialMediaWidget style={styles.social} />
        <View style={styles.end}>
          <SmallLogo />
          <RegularS2 color="mediumGray">© Fennock. All rights reserved.</RegularS2>
        </View>
      </View>
    </KeyboardScrollView>
  );
};

/**
 * The arch is 140 wide with corner radii of 70, half its width, which makes its top a half circle.
 * Its margin of -40 lifts it over the lower edge of the image, so it begins at 241 - 40 = 201.
 * Where styles are combined the later one wins: `start` cuts the gap of `section` from 24 to 8 and
 * its top padding from 32 to 8, while the bottom padding stays 32. `business` and `earnings` only
 * add to `top`, and so keep its height of 241.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Palette.white },
  top: { width: '100%', height: 241 },
  arch: {
    alignItems: 'center',
    alignSelf: 'center',
    width: 140,
    marginTop: -40,
    paddingTop: 14,
    borderTopLeftRadius: 70,
    borderTopRightRadius: 70,
    backgroundColor: Palette.white,
  },
  section: { gap: 24, paddingHorizontal: 16, paddingVertical: 32 },
  start: { gap: 8, paddingTop: 8 },
  reviews: { marginTop: 40 },
  spotTypes: { backgroundColor: '#F1FFEC' },
  business: { marginTop: 32 },
  earnings: { borderRadius: 16 },
  social: { marginVertical: 16 },
  end: { alignItems: 'center', gap: 8, marginBottom: 100 },
});
