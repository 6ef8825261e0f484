/*
 * Asks what a guest may see or hear from the spot and how private the way in is. Dogs, domestic
 * animals, people and the entry are four pairs of the same make, a choice followed by a text that
 * describes it. Values and changes go through details, so this section keeps nothing itself and
 * shows an edit as soon as the form has it. The stored spot is needed for the private entry alone.
 */
import { StyleSheet } from 'react-native';
import { crashlyticsError } from '@/data/analytics/crashReports';
import { DISTRACTION_TIP_URL } from '@/data/client/externalPages';
import type { HostSpot } from '@/data/operations/spots/hostSpots';
import { EXTEND_PRESENT, PRIVATE_ENTRY } from '@/data/rules/spots/spotOptions';
import { PresenceState } from '@/data/schema/enumerations';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { links } from '@/platform/links';
import { IconTitleDescription } from '@/ui/rows/IconTitleDescription';
import { PageTitle } from '@/ui/text/PageTitle';
import { MediumP, RegularP } from '@/ui/text/variants';
import { ANIMALS_AUDIBLE, DOGS_AUDIBLE, DOGS_DETAIL, PEOPLE_AUDIBLE, PRIVATE_ENTRY_TEXT } from '../helpTexts';
import { optionsOf } from '../publish/options';
import { ChoiceAnswer, TextAnswer } from './DetailFields';
import type { Details } from './useDetails';

/**
 * Shared by the questions on dogs, domestic animals and people, so a change to its table shows in
 * all three.
 */
const PRESENCE = optionsOf(EXTEND_PRESENT);
const ENTRIES = optionsOf(PRIVATE_ENTRY);

/** Whom a guest may meet. */
export const OthersSection = ({ details, spot }: { details: Details; spot: HostSpot }) => {
  // These are the answers as edited, not as saved, so the tip comes and goes while the host
  // changes the one on dogs.
  const { form } = details;
  // The tip is left out for the answer No alone, so it also shows while dogs have no answer yet.
  // The text fields stay whatever is chosen: a host who picks No still sees "Dog details*". The
  // three presence questions pass the form's value as stored, which takes "Not selected" away at
  // the first pick. Private entry passes the spot's value, so a first pick can be undone until it
  // is stored. The page title is a string in braces because its line break would appear as typed
  // in plain JSX text.
  return (
    <>
      <PageTitle>{'Others audible/visible from\nspot during visits'}</PageTitle>
      {form.dogsPresent !== PresenceState.No && (
        <IconTitleDescription style={styles.tip}>
          <Icons.LightIcon size={24} color={Palette.alertWarning600} />
          <MediumP>Tip</MediumP>
          <RegularP>
            Many guests prefer fewer distractions during visits. Read about easy ways to reduce distractions{' '}
            <RegularP
              color="primaryGreen500"
              onPress={() => void links.open(DISTRACTION_TIP_URL).catch(crashlyticsError)}
            >
              in this article.
            </RegularP>
          </RegularP>
        </IconTitleDescription>
      )}
      <ChoiceAnswer
        details={details}
        field="dogsPresent"
        title="Other dogs audible or visible from spot*"
        help={DOGS_AUDIBLE}
        options={PRESENCE}
        stored={form.dogsPresent}
      />
      <TextAnswer
        details={details}
        field="describeDogsPresent"
        title="Dog details*"
        help={DOGS_DETAIL}
        placeholder="My dog will be kept in the house and away from windows. You shouldn't see or hear her."
      />
      <ChoiceAnswer
        details={details}
        field="domesticAnimalsPresent"
        title="Other domestic animals audible or visible from spot*"
        help={ANIMALS_AUDIBLE}
        options={PRESENCE}
        stored={form.domesticAnimalsPresent}
      />
      <TextAnswer
        details={details}
        field="describeDomesticAnimalsPresent"
        title="Domestic animals details*"
        placeholder="We have chickens. They are in a secure coop 100 feet away from the spot and only partially visible."
      />
      <ChoiceAnswer
        details={details}
        field="peoplePresent"
        title="Other people audible or visible from spot*"
        help={PEOPLE_AUDIBLE}
        options={PRESENCE}
        stored={form.peoplePresent}
      />
      <TextAnswer
        details={details}
        field="describePeoplePresent"
        title="People details*"
        placeholder="This is generally a quiet neighborhood, but you may see or hear people walk past."
      />
      <ChoiceAnswer
        details={details}
        field="privateEntry"
        title="Private entry"
        help={PRIVATE_ENTRY_TEXT}
        options={ENTRIES}
        stored={spot.privateEntry}
      />
      <TextAnswer
        details={details}
        field="describePrivateEntry"
        title="Private entry details"
        placeholder="You must show ID Card to the GATE operator before entry to our complex"
      />
    </>
  );
};

const styles = StyleSheet.create({
  tip: { padding: 16, borderRadius: 8, backgroundColor: Palette.showWhite },
});
