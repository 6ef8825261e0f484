/*
 * Asks how the spot is fenced and goes on according to the answer. A full fence brings questions
 * on height, gaps and types; anything else brings an offer that links to a page about adding a
 * fence. Answers go through details, so the branch follows the form as it is being edited and not
 * the stored spot. A link that fails to open is reported and does not disturb the page.
 */
import { StyleSheet, View } from 'react-native';
import { crashlyticsError } from '@/data/analytics/crashReports';
import { ADD_FENCE_URL } from '@/data/client/externalPages';
import type { HostSpot } from '@/data/operations/spots/hostSpots';
import { ENCLOSURE_TYPE, EXTENDED_FENCE_HEIGHT, FENCING_TYPES, YES_NO } from '@/data/rules/spots/spotOptions';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { links } from '@/platform/links';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { Labeled } from '@/ui/fields/Labeled';
import { Row } from '@/ui/layout/Row';
import { Multiselect } from '@/ui/pickers/Multiselect';
import { LabeledSelect } from '@/ui/pickers/LabeledSelect';
import { MediumP, RegularP } from '@/ui/text/variants';
import { optionsOf } from '../publish/options';
import { ChoiceAnswer } from './DetailFields';
import { isFullyFenced } from './detailsForm';
import type { Details } from './useDetails';

/**
 * The option lists are built once as the module loads, so they stay the same arrays from render to
 * render.
 */
const ENCLOSURES = optionsOf(ENCLOSURE_TYPE);
const HEIGHTS = optionsOf(EXTENDED_FENCE_HEIGHT);
const TYPES = optionsOf(FENCING_TYPES);
/**
 * The limit stands here twice, as a number and in words, and both have to change together.
 */
const OTHER_FENCE = { placeholder: 'Type something', maxLength: 30, statusText: 'Maximum 30 characters' };

/**
 * The stored prop decides whether a picker still offers "Not selected". Fencing passes the form's
 * value, so that choice goes as soon as a type is picked, while height passes the spot's value and
 * keeps it until an answer is stored. For gaps the test against null lets even a falsy stored
 * value count as an answer. Leaving the full fence hides the three questions, but nothing here
 * clears what they hold.
 */
export const FencingSection = ({ details, spot }: { details: Details; spot: HostSpot }) => (
  <>
    <ChoiceAnswer
      details={details}
      field="enclosureType"
      title="Fencing*"
      options={ENCLOSURES}
      stored={details.form.enclosureType}
    />
    {isFullyFenced(details.form) ? (
      <>
        <ChoiceAnswer
          details={details}
          field="fenceHeight"
          title="How tall is the fence at its lowest point?*"
          options={HEIGHTS}
          stored={spot.fenceHeight}
          missing={details.missing.has('fenceHeight')}
        />
        <LabeledSelect
          label="Are there gaps or holes in the fence?"
          items={YES_NO}
          value={details.form.gaps}
          onChange={(gaps) => details.change({ gaps })}
          placeholder={spot.gaps == null ? 'Not selected' : undefined}
        />
        <Labeled label="Fencing types">
          <Multiselect
            items={TYPES}
            value={details.form.fencingType}
            onChange={(fencingType) => details.change({ fencingType })}
            withOther
            placeholder="Not selected"
            inputProps={OTHER_FENCE}
          />
        </Labeled>
      </>
    ) : (
      <View style={styles.offer}>
        <Row self="stretch" style={styles.title}>
          <Icons.FenceOutlineIcon size={24} color={Palette.deepGray} />
          <MediumP flex={1}>Fully fenced spots earn 2x more!</MediumP>
        </Row>
        <RegularP>
          Many guests look for fully fenced spots so their dogs can’t escape when off leash.
        </RegularP>
        <RegularP>Did you know you can easily make that upgrade without breaking the bank?</RegularP>
        <SecondaryButton
          title="Learn more"
          onPress={() => void links.open(ADD_FENCE_URL).catch(crashlyticsError)}
        />
      </View>
    )}
  </>
);

const styles = StyleSheet.create({
  offer: { gap: 12, padding: 16, borderRadius: 8, backgroundColor: Palette.showWhite },
  title: { gap: 12 },
});
