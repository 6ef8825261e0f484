/*
 * Lays out the kit's buttons in groups, with their sizes, looks and states set by constant props.
 * One boolean is the whole state of the page, and the samples that react to a press share one
 * handler that flips it. Pressing one of them therefore also changes the radio buttons, the radio
 * row and the filter button further down or up the page.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { BackButton } from '@/ui/buttons/BackButton';
import { Button } from '@/ui/buttons/Button';
import { ButtonWithIcon } from '@/ui/buttons/ButtonWithIcon';
import { CloseOutlineButton } from '@/ui/buttons/CloseOutlineButton';
import { CloseRoundButton } from '@/ui/buttons/CloseRoundButton';
import { CloseRoundOutlineButton } from '@/ui/buttons/CloseRoundOutlineButton';
import { FilterBadge } from '@/ui/buttons/FilterBadge';
import { FilterIconButton } from '@/ui/buttons/FilterIconButton';
import { FooterButton } from '@/ui/buttons/FooterButton';
import { FooterClearAndButton } from '@/ui/buttons/FooterClearAndButton';
import { InputClearButton } from '@/ui/buttons/InputClearButton';
import { IconButton } from '@/ui/buttons/IconButton';
import { MembershipButton } from '@/ui/buttons/MembershipButton';
import { NoBorderButton } from '@/ui/buttons/NoBorderButton';
import { RadioButton } from '@/ui/buttons/RadioButton';
import { RadioRow } from '@/ui/buttons/RadioRow';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { ShareButton } from '@/ui/buttons/ShareButton';
import { WideButton } from '@/ui/buttons/WideButton';
import { SemiBoldM2 } from '@/ui/text/variants';

/**
 * A ref whose current is null, because the page has no place field for InputClearButton to work
 * on. It stands outside the component, so the button gets the same object at each render.
 */
const noPlaceField = { current: null };

/** The kit's buttons in their sizes and states. */
export const Page = () => {
  // Read by the first two radio buttons, RadioRow, FilterIconButton and FilterBadge. At the start
  // it is false: the radio button labelled Plain is off, White is on since it takes the opposite,
  // and the badge with 3 is passed show as false. One press turns all of these round.
  const [selected, setSelected] = useState(false);
  // Takes no parameters, so it fits handlers of different shapes: it serves as onPress, as
  // onCancelPress and as setText of InputClearButton, where a text handed over would simply be
  // ignored.
  const toggle = () => setSelected(!selected);
  // Samples without a handler only show a look. The radio buttons Missing, Wrong and Small have
  // constant props, so they stay as they are whatever is pressed. FilterIconButton and FilterBadge
  // share a View of their own, which makes them one item of the row; otherwise the gap of 16 would
  // come between them and part the badge from its button.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <SemiBoldM2>Button</SemiBoldM2>
      <Button title="Book this spot" />
      <Button title="Medium" size="medium" />
      <Button title="Small" size="small" />
      <Button title="Loading" loading />
      <Button title="Disabled" disabled />
      <Button title="Of its own colour" style={styles.blue} />

      <SemiBoldM2>SecondaryButton</SemiBoldM2>
      <SecondaryButton title="Large" size="large" />
      <SecondaryButton title="Default" color="primaryGreen500" />
      <View style={styles.row}>
        <SecondaryButton title="Small" size="small" />
        <SecondaryButton title="Narrow" size="narrow" titleColor="alertError500" />
      </View>
      <View style={styles.row}>
        <SecondaryButton title="Loading" loading />
        <SecondaryButton title="Disabled" disabled />
      </View>

      <SemiBoldM2>WideButton</SemiBoldM2>
      <WideButton title="Find an available time" />
      <WideButton title="Borderless" borderless />

      <SemiBoldM2>MembershipButton, NoBorderButton</SemiBoldM2>
      <MembershipButton title="Become a member" />
      <MembershipButton title="Loading" loading />
      <NoBorderButton title="Maybe later" />

      <SemiBoldM2>ButtonWithIcon</SemiBoldM2>
      <ButtonWithIcon
        title="Create Facebook post"
        icon={<Icons.FacebookIcon color="white" />}
        onPress={toggle}
        style={styles.blue}
      />

      <SemiBoldM2>RadioButton</SemiBoldM2>
      <View style={[styles.row, styles.ground]}>
        <RadioButton aria-label="Plain" selected={selected} onPress={toggle} />
        <RadioButton aria-label="White" selected={!selected} onPress={toggle} noOpacity />
        <RadioButton aria-label="Missing" error />
        <RadioButton aria-label="Wrong" error selected />
        <RadioButton aria-label="Small" selected size={20} />
      </View>
      <RadioRow title="With its text" selected={selected} onPress={toggle} />

      <SemiBoldM2>Icon buttons</SemiBoldM2>
      <View style={styles.row}>
        <IconButton aria-label="Edit" onPress={toggle}>
          <Icons.EditIcon />
        </IconButton>
        <BackButton onPress={toggle} />
        <CloseRoundButton />
        <CloseRoundOutlineButton style={styles.corner} />
        <CloseOutlineButton />
        <View>
          <FilterIconButton selected={selected} onPress={toggle} />
          <FilterBadge count={3} show={selected} />
        </View>
        <InputClearButton autocompleteRef={noPlaceField} setText={toggle} />
        <ShareButton spot={{ id: '1', title: 'Willow Run' }} source="spot_tile_share" />
      </View>

      <SemiBoldM2>Footers</SemiBoldM2>
      <FooterButton title="Save" onCancelPress={toggle} />
      <FooterButton title="Without a shadow" shadow={false} />
      <FooterClearAndButton buttonTitle="Show 12 spots" />
    </ScrollView>
  );
};

/**
 * The radio buttons use row and ground together: ground only adds a background, so the layout of
 * row stays in force.
 */
const styles = StyleSheet.create({
  page: { gap: 12, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  ground: { backgroundColor: Palette.honeyDew },
  blue: { backgroundColor: Palette.secondaryBlue500 },
  corner: { top: 0, right: 0 },
});
