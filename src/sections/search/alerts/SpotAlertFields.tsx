/*
 * Renders the fields of an active alert: how far from which place, and what the spots should be
 * like. It keeps no state of its own. Plain settings go straight through change, while the place
 * runs through the autocomplete, whose text the form reads by ref when it saves. Choosing a
 * suggestion calls beginLookUp, which holds the save button in its loading state until setLocation
 * brings the answer.
 */
import { StyleSheet, View } from 'react-native';
import { ENCLOSURE_TYPE } from '@/data/rules/spots/spotOptions';
import { SPOT_SIZE_OPTIONS } from '@/data/rules/spots/spotSizes';
import type { AlertEnclosure } from '@/data/schema/enumerations';
import { Icons } from '@/icons/Icons';
import { IconButton } from '@/ui/buttons/IconButton';
import { ColoredSwitch } from '@/ui/fields/ColoredSwitch';
import { FieldLabel } from '@/ui/fields/FieldLabel';
import { Labeled } from '@/ui/fields/Labeled';
import { Row } from '@/ui/layout/Row';
import { LocationAutocomplete } from '@/ui/maps/LocationAutocomplete';
import { LabeledSelect } from '@/ui/pickers/LabeledSelect';
import { RegularP, SemiBoldM2 } from '@/ui/text/variants';
import type { useSpotAlertForm } from './useSpotAlertForm';

/**
 * A first alert takes its radius from the search, so the setting may lie outside this list, as 1
 * does for a distance of 0.5. It is saved as it is unless another one is chosen.
 */
const RADIUS_OPTIONS = [5, 10, 25, 50, 100].map((value) => ({ value, label: `${value} miles` }));
/**
 * The alert's values are lower case. The form lowers the fencing of a search filter in the same
 * way, so a preset matches an option here.
 */
const FENCING_OPTIONS = Object.entries(ENCLOSURE_TYPE).map(([value, label]) => ({
  value: value.toLowerCase() as AlertEnclosure,
  label,
}));

/** Where the spots should be, and what they should be like. */
export const SpotAlertFields = ({ form }: { form: ReturnType<typeof useSpotAlertForm> }) => {
  // change merges the given keys and leaves the others alone. An alert needs a radius, so an empty
  // choice keeps the current one; size and fencing may become null, which reads "Not selected".
  const { settings, change } = form;
  const pinButton = () => (
    <IconButton aria-label="Current location" onPress={() => void form.takeCurrentPlace()}>
      <Icons.PinIcon />
    </IconButton>
  );
  // The place in the form is only the text the field starts with. Later typing lives in the field
  // itself and is read through placeField, so a keystroke does not change form.place.
  return (
    <>
      <SemiBoldM2 role="heading">Spot location</SemiBoldM2>
      <LabeledSelect
        label="Spots less than"
        items={RADIUS_OPTIONS}
        value={settings.radius}
        onChange={(radius) => change({ radius: radius ?? settings.radius })}
      />
      <View style={styles.place}>
        <FieldLabel>From</FieldLabel>
        <LocationAutocomplete
          autocompleteRef={form.placeField}
          startText={form.place}
          onChoose={form.beginLookUp}
          setLocation={form.setLocation}
          placeholder="Current location"
          rightButton={pinButton}
        />
      </View>
      <SemiBoldM2 role="heading" margin={{ top: 8 }}>
        Spot details
      </SemiBoldM2>
      <LabeledSelect
        label="Minimum spot size"
        items={SPOT_SIZE_OPTIONS}
        placeholder="Not selected"
        value={settings.minimumSize}
        onChange={(minimumSize) => change({ minimumSize })}
      />
      <LabeledSelect
        label="Fencing"
        items={FENCING_OPTIONS}
        placeholder="Not selected"
        value={settings.enclosureType}
        onChange={(enclosureType) => change({ enclosureType })}
      />
      <Labeled label="Audible/visible">
        <Row self="stretch" content="space-between">
          <RegularP flex={1}>It’s ok for spots to have{'\n'}audible/visible dogs during visits</RegularP>
          <ColoredSwitch
            aria-label="Audible/visible dogs"
            value={settings.dogsAllowed}
            onChange={(dogsAllowed) => change({ dogsAllowed })}
          />
        </Row>
      </Labeled>
    </>
  );
};

const styles = StyleSheet.create({
  // Its suggestions lie over what follows.
  place: { zIndex: 1 },
});
