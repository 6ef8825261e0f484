/*
 * Walks a guest through four pages and then opens the membership sign-up. The page number held in
 * state links the parts: the carousel shows that page and writes back through `setPage`, while the
 * back button and the main button move it by one. The last page's main button and the skip link
 * share one way out, `goOn`, which asks a guest without a user id to sign in before the sign-up
 * opens.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { GuestRoamcardParams } from '@/app/routes/membership';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { useGetUser } from '@/data/operations/people/currentUser';
import { CreatedFrom, CreatedFromMembership } from '@/data/schema/createdFrom';
import { useFortyCreditMaxTest } from '@/data/test-groups/useFortyCreditMaxTest';
import { useTestGroupsContext } from '@/data/test-groups/TestGroupsProvider';
import { navigateToDrawer } from '@/flows/navigation/modes';
import { signInFirst } from '@/flows/sign-in/signInFirst';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { BackButton } from '@/ui/buttons/BackButton';
import { Button } from '@/ui/buttons/Button';
import { Carousel } from '@/ui/carousel/Carousel';
import { textUnderline } from '@/ui/styles/shadows';
import { MediumP } from '@/ui/text/variants';
import { FirstPage, FourthPage, SecondPage, ThirdPage } from './pages';

/**
 * Index of the last page, counted from 0, so it has to stay one less than the number of pages in
 * the carousel. If a page were added without raising it, the main button would leave for the
 * sign-up before the new page was reached.
 */
const LAST_PAGE = 3;
const SHADE = [Palette.primaryGreen100, Palette.white] as const;

/** Tells in four pages what the membership is, and leads to the sign-up. */
export const RoamcardOnboardingScreen = ({
  route,
  navigation,
}: GuestScreenProps<'RoamcardOnboarding', GuestRoamcardParams>) => {
  const { top, bottom } = useSafeAreaInsets();
  const { user } = useGetUser();
  // False as long as the context or its groups are absent, so the pages speak of 10 credits until
  // then.
  const fortyCredits = Boolean(useTestGroupsContext()?.testGroups?.appFortyCreditMaxMobile);
  const [page, setPage] = useState(0);
  const isLast = page === LAST_PAGE;
  useFortyCreditMaxTest();

  // Replaces this screen instead of adding to the stack, so going back from the sign-up doesn't
  // return to these pages. The origin in the route's params is passed on; each part that is absent
  // falls back to its `AppMemberships` value.
  const openSignUp = () =>
    navigation.replace('RoamcardStart', {
      createdFrom: route.params?.createdFrom ?? CreatedFrom.AppMemberships,
      source: route.params?.source ?? CreatedFromMembership.AppMemberships,
    });

  const goOn = () => {
    if (user?.id) return openSignUp();
    // The callback decides by the membership known after signing in: a guest who turns out to have
    // an active one goes to the drawer, not to another sign-up.
    signInFirst(navigation, CreatedFrom.AppMemberships, ({ activeRoamcard }) => {
      if (activeRoamcard) navigateToDrawer('Guest');
      else openSignUp();
    });
  };

  // Page 0 counts as false in the back button's check, so there it leaves the screen, while on
  // page 2 it goes to page 1.
  return (
    <View style={styles.screen}>
      <LinearGradient colors={SHADE} style={[styles.band, { paddingTop: 16 + top }]}>
        <BackButton
          color={Palette.darkGray}
          onPress={() => (page ? setPage(page - 1) : navigation.goBack())}
          style={styles.back}
        />
      </LinearGradient>
      <View style={[styles.panel, { paddingBottom: 16 + bottom }]}>
        <View style={styles.icon}>
          <Icons.RoamcardIcon size={32} />
        </View>
        <Carousel
          pagination="outside-dots"
          manualScroll
          index={page}
          setCurrentIndex={setPage}
          style={styles.pages}
        >
          <FirstPage />
          <SecondPage fortyCredits={fortyCredits} />
          <ThirdPage />
          <FourthPage fortyCredits={fortyCredits} />
        </Carousel>
        <View style={styles.buttons}>
          <Button
            title={isLast ? 'Try for Free' : 'Next'}
            onPress={isLast ? goOn : () => setPage(page + 1)}
          />
          <TouchableOpacity
            accessibilityRole="button"
            disabled={isLast}
            // It keeps its place on the last page.
            aria-hidden={isLast}
            onPress={goOn}
            style={[styles.skip, isLast && styles.hidden]}
          >
            <MediumP style={textUnderline}>Skip to free trial</MediumP>
          </TouchableOpacity>
        </View>
      </View>
    </View>
  );
};

/**
 * The panel is pulled up by 28, the same as its corner radius, so that its round corners lie over
 * the shaded band. The band's 174 gives way to the 21% cap on low screens: at a height of 667 it
 * gets about 140.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  // On a small phone the pages need the room.
  band: { height: 174, maxHeight: '21%', paddingHorizontal: 16 },
  back: { alignSelf: 'flex-start' },
  panel: {
    flex: 1,
    marginTop: -28,
    paddingTop: 16,
    borderTopLeftRadius: 28,
    borderTopRightRadius: 28,
    backgroundColor: Palette.white,
  },
  icon: { marginBottom: 8, paddingHorizontal: 16 },
  pages: { flex: 1 },
  buttons: { paddingHorizontal: 16 },
  skip: { alignItems: 'center', justifyContent: 'center', minHeight: 44 },
  hidden: { opacity: 0 },
});
