/*
 * Shows the playmates rules, takes the user's agreement and decides where to go next. Agreeing
 * stores `playmatesRules` on the user first; after that, a user with an active Roamcard goes to
 * the deck and anyone else to the Roamcard screen. The tick itself lives only in this screen until
 * then.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { PlaymatesOnboardingParams } from '@/app/routes/playmates';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import {
  BEST_PRACTICES_URL,
  PRIVACY_POLICY_URL,
  TERMS_SERVICE_URL,
  VACCINATION_REQUIREMENTS_URL,
  WAIVER_RELEASE_URL,
} from '@/data/client/externalPages';
import { handled } from '@/data/client/handled';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { useGetUser, useUpdateUser } from '@/data/operations/people/currentUser';
import { CreatedFrom, CreatedFromMembership } from '@/data/schema/createdFrom';
import { openInMode } from '@/flows/navigation/modes';
import { useIsInFront } from '@/flows/navigation/useIsInFront';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { FooterButton } from '@/ui/buttons/FooterButton';
import { CheckBox } from '@/ui/fields/CheckBox';
import { FieldStatusText } from '@/ui/fields/FieldStatusText';
import { Row } from '@/ui/layout/Row';
import { MediumP, RegularP } from '@/ui/text/variants';

/**
 * The names nest from the outside in: the guest tabs, the Playmates tab in them, and the matching
 * screen in that tab.
 */
const openDeck = () =>
  openInMode('Guest', {
    screen: 'GuestTabs',
    params: { screen: 'Playmates', params: { screen: 'PlaymatesMatching' } },
  });

/** The rules that everybody in the deck has agreed to. */
export const PlaymatesRulesScreen = ({
  navigation,
}: GuestScreenProps<'PlaymatesRules', PlaymatesOnboardingParams>) => {
  const { user, refetch } = useGetUser();
  const { updateUser } = useUpdateUser();
  const { busy, run } = useOneAtATime();
  const isInFront = useIsInFront(navigation);
  const [isAgreed, setIsAgreed] = useState(false);
  const [wasTried, setWasTried] = useState(false);
  // Worked out and not stored, so ticking the box removes the error at once, and unticking it
  // after a try brings it back.
  const isMissed = wasTried && !isAgreed;

  // The next pages go by the dog's new photos.
  useEffect(() => {
    // The result isn't awaited, so the rules can be read while the user is being fetched again.
    void handled(refetch());
  }, [refetch]);

  // The order matters: a missing tick is reported before anything is sent, and the next screen
  // opens only after the agreement is stored.
  const agree = () => {
    if (!isAgreed) return setWasTried(true);
    // Until the user has loaded there is no id to store the agreement under, so the press does
    // nothing.
    if (!user) return;
    void run(async () => {
      // If this throws, the lines below don't run, and the user stays here and can press again.
      await updateUser({ variables: { id: user.id, playmatesRules: true } });
      // Asked after the wait, because the user may have left this screen in the meantime.
      if (!isInFront()) return;
      // `user` is the one from the render in which the button was pressed, so this goes by the
      // card known before the update.
      if (user.activeRoamcard) return openDeck();
      navigation.navigate('Roamcard', {
        createdFrom: CreatedFrom.PlaymatesApp,
        source: CreatedFromMembership.PlaymatesApp,
      });
    });
  };

  // Returns an element that can stand in the middle of a sentence, so only these words react to a
  // press and not the whole rule.
  const link = (title: string, url: string) => (
    <MediumP color="primaryGreen500" onPress={() => navigation.navigate('RootWebView', { url })}>
      {title}
    </MediumP>
  );

  // The box and the text below it take their error from the same `isMissed`, so they show and
  // clear together. The explicit `{' '}` keeps the space before the waiver link, which JSX would
  // drop at the line break.
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <RegularP margin={{ bottom: 16 }}>Here are a few important rules to remember:</RegularP>
        <Row items="flex-start" style={styles.rule}>
          <Icons.PlaymatesCheckListIcon />
          <RegularP flex={1}>
            You are expected to use {link('best and safe practices', BEST_PRACTICES_URL)} for introducing new
            dogs
          </RegularP>
        </Row>
        <Row items="flex-start" style={styles.rule}>
          <Icons.PlaymatesMemebershipIcon />
          <RegularP flex={1}>
            Everyone is required to have an active membership to use playmate finder, but otherwise you are
            solely responsible for vetting any playmates
          </RegularP>
        </Row>
        <Row items="flex-start" style={styles.rule}>
          <Icons.PlaymatesDogsForbidenIcon />
          <RegularP flex={1}>
            If your dog is questionable with other dogs or people, do not use playmates
          </RegularP>
        </Row>
        <Row items="flex-start" style={styles.rule}>
          <Icons.PlaymatesVaccinatedIcon />
          <RegularP flex={1}>
            All dogs need to be up to date on {link('required vaccines', VACCINATION_REQUIREMENTS_URL)}
          </RegularP>
        </Row>
        <View style={styles.agreement}>
          <Row items="flex-start" style={styles.line}>
            <CheckBox
              aria-label="I agree to these rules"
              checked={isAgreed}
              onChecked={setIsAgreed}
              error={isMissed}
            />
            <RegularP flex={1}>
              I agree to these rules, {link('Fennock Terms of service', TERMS_SERVICE_URL)},{' '}
              {link('Waiver', WAIVER_RELEASE_URL)}, and {link('Privacy Policy', PRIVACY_POLICY_URL)}
            </RegularP>
          </Row>
          {isMissed && <FieldStatusText text="This is required" status="error" />}
        </View>
      </ScrollView>
      <FooterButton title="Agree and continue" loading={busy} onPress={agree} />
    </View>
  );
};

/**
 * `flexGrow` lets the content fill a tall screen. The agreement takes the room that is left and
 * puts its box at the bottom, just above the button; on a short screen it scrolls along with the
 * rules.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  content: { flexGrow: 1, paddingTop: 24, paddingHorizontal: 16, paddingBottom: 16 },
  rule: { gap: 16, marginBottom: 24 },
  agreement: { flexGrow: 1, justifyContent: 'flex-end', marginTop: 8 },
  line: { gap: 16 },
});
