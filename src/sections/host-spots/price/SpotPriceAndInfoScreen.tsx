/*
 * Shows a spot's price, its membership discount and its title and description in one form, and
 * saves them together. EditedSpot hands over the record for the route's id; the form copies it
 * into local state, where the price stays text until saving. A save turns that text into a number,
 * sends the values in one updateSpot, then shows the message and leaves. The links go to the
 * RootWebView screen with their address.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HostScreenProps } from '@/app/routes/screenProps';
import type { SpotEditParams } from '@/app/routes/spotEdit';
import { crashlyticsLog } from '@/data/analytics/crashReports';
import { HELP_CENTER_URL, HOST_ROAMCARD_URL } from '@/data/client/externalPages';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import type { HostSpot } from '@/data/operations/spots/hostSpots';
import { useUpdateSpot } from '@/data/operations/spots/updateSpot';
import { readDecimal } from '@/data/rules/decimals';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import { useLeave } from '@/flows/navigation/useLeave';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { KeyboardScrollView } from '@/platform/keyboard';
import { FooterButton } from '@/ui/buttons/FooterButton';
import { ColoredSwitch } from '@/ui/fields/ColoredSwitch';
import { Field } from '@/ui/fields/Field';
import { LabeledField } from '@/ui/fields/LabeledField';
import { FieldLabel } from '@/ui/fields/FieldLabel';
import { Divider } from '@/ui/layout/Divider';
import { Row } from '@/ui/layout/Row';
import { textUnderline } from '@/ui/styles/shadows';
import { PageTitle } from '@/ui/text/PageTitle';
import { RegularP } from '@/ui/text/variants';
import { EditedSpot } from '../EditedSpot';

type ScreenProps = HostScreenProps<'SpotPriceAndInfo', SpotEditParams>;

const PRICING_URL = `${HELP_CENTER_URL}/article/25-how-do-i-set-a-price-for-my-fenn-spot`;

/** What a spot costs, whether members pay less, and how it is called. */
export const SpotPriceAndInfoScreen = ({ route, navigation }: ScreenProps) => {
  const { id } = route.params.spot;
  // The arrow returns what crashlyticsLog returns, and React takes an effect's return value for a
  // clean-up, so that call must give back nothing or a function.
  useEffect(() => crashlyticsLog(`SpotEdit, price & info, id:${id}`), [id]);
  return <EditedSpot id={id}>{(spot) => <PriceForm spot={spot} navigation={navigation} />}</EditedSpot>;
};

/**
 * The starting values are read once, at mount. They are all sent back on saving, even the
 * untouched ones, so the record has to be current when the form mounts: an old title in it would
 * overwrite a newer one.
 */
const PriceForm = ({ spot, navigation }: { spot: HostSpot; navigation: ScreenProps['navigation'] }) => {
  // Text, so that a half-typed value such as '14,' can stand in the field. A spot without a price
  // starts as '0', which counts as filled in for the Save button; an emptied field doesn't.
  const [price, setPrice] = useState(String(spot.price ?? 0));
  // A missing flag counts as off, and the next save sends it as false.
  const [offerRoamcard, setOfferRoamcard] = useState(!!spot.offerRoamcard);
  const [title, setTitle] = useState(spot.title ?? '');
  const [description, setDescription] = useState(spot.description ?? '');
  const { updateSpot } = useUpdateSpot();
  const { busy, run } = useOneAtATime();
  const showFlashMessage = useFlashMessage();
  const leave = useLeave(navigation);

  const openPage = (url: string) => navigation.navigate('RootWebView', { url });
  const save = () =>
    void run(async () => {
      // Read at the moment of saving: '$14,5' gives 14.5. It goes out as manualPrice, apart from
      // the autoPrice that the form shows as recommended.
      const manualPrice = readDecimal(price);
      await updateSpot({ variables: { id: spot.id, title, description, offerRoamcard, manualPrice } });
      // Reached only when updateSpot hasn't thrown; after a failure the form stays open with what
      // was typed.
      showFlashMessage();
      leave();
    });

  return (
    <View style={styles.screen}>
      <KeyboardScrollView contentContainerStyle={styles.content}>
        <PageTitle>Spot pricing</PageTitle>
        <RegularP>
          Learn how pricing works{' '}
          <RegularP onPress={() => openPage(PRICING_URL)} style={textUnderline}>
            here
          </RegularP>
          .
        </RegularP>
        <View>
          <Row items="flex-start" self="stretch" content="space-between">
            <FieldLabel>Price</FieldLabel>
            <RegularP color="mediumGray">{`Recommended: $${spot.autoPrice ?? ''}`}</RegularP>
          </Row>
          <Field aria-label="Price" keyboardType="decimal-pad" value={price} onChangeText={setPrice} />
        </View>
        <Divider />
        <PageTitle>Membership</PageTitle>
        <Row self="stretch" content="space-between">
          <RegularP flex={1}>Offer Membership discounts</RegularP>
          <ColoredSwitch
            aria-label="Offer Membership discounts"
            value={offerRoamcard}
            onChange={setOfferRoamcard}
          />
        </Row>
        <Row onPress={() => openPage(HOST_ROAMCARD_URL)} style={styles.link}>
          <RegularP style={textUnderline}>What is Fennock Membership?</RegularP>
          <Icons.ExternalLinkIcon size={20} color={Palette.deepGray} />
        </Row>
        <Divider />
        <PageTitle>Spot info</PageTitle>
        <LabeledField label="Title" value={title} onChangeText={setTitle} />
        <LabeledField
          label="Description"
          placeholder="Tell us more about the spot!"
          multiline
          autoGrow
          value={description}
          onChangeText={setDescription}
          style={styles.description}
        />
      </KeyboardScrollView>
      <FooterButton
        title="Save changes"
        disabled={!title || !price}
        loading={busy}
        onPress={save}
        onCancelPress={navigation.goBack}
      />
    </View>
  );
};

/**
 * The description is at least 120 high and grows with its text up to 240.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  content: { gap: 16, padding: 16 },
  link: { gap: 8, minHeight: 44 },
  description: { minHeight: 120, maxHeight: 240 },
});
