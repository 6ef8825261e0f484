/*
 * Dresses HostCard up for each of the simpler host cards, with its colours, words and picture.
 * None of them holds state: the caller decides when a card shows and what a press does. Closable
 * cards spread their props into HostCard, so both handlers reach it directly; the others pass
 * onPress either to the whole card or to a button inside it.
 */
import { Image, type ImageRequireSource, StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { TopBadge } from '@/sections/spot-cards/TopBadge';
import { RisingStartBadge } from '@/ui/badges/RisingStartBadge';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { SmallLogo } from '@/ui/images/SmallLogo';
import { Row } from '@/ui/layout/Row';
import { MediumM1, RegularP, RegularS1, SemiBoldP } from '@/ui/text/variants';
import { HostCard } from './HostCard';

// The cards that only draw themselves and say that they were pressed.

interface CardProps {
  onPress: () => void;
}

/**
 * Both handlers are required, so a card of this kind cannot be drawn without a way to send it
 * away.
 */
interface ClosableCardProps extends CardProps {
  onClosePress: () => void;
}

/**
 * The paths are literals because Metro resolves require while it bundles; a path put together at
 * run time would not be found.
 */
const WEEKDAYS: ImageRequireSource = require('../../../../assets/host-cards/weekdays.png');
const PEOPLE: ImageRequireSource = require('../../../../assets/host-cards/people.png');
const STRIPE: ImageRequireSource = require('../../../../assets/host-cards/stripe.png');
const FACEBOOK: ImageRequireSource = require('../../../../assets/social-media/facebook.png');

/**
 * Titles take either a colour name or a plain hex value such as these two.
 */
const STRIPE_VIOLET = '#635BFF';
const DEEP_VIOLET = '#241F7B';

/**
 * The press belongs to the button, not the card, so a touch elsewhere on the card confirms
 * nothing. The loading flag goes to the same button while a confirmation is under way.
 */
export const SpotAvailabilityCard = ({ onPress, loading }: CardProps & { loading: boolean }) => (
  <HostCard
    fill="lightOrange"
    title="Is your spot available?"
    titleColor="#D7860E"
    text="Traffic to your spot might be reduced until availability is confirmed."
    button={
      <SecondaryButton
        title="Yes, it’s available"
        loading={loading}
        onPress={onPress}
        style={styles.button}
      />
    }
  />
);

/**
 * Here too just the button reacts. The title takes its colour by name, whereas the icon needs the
 * value from Palette.
 */
export const SmsNotificationCard = ({ onPress }: CardProps) => (
  <HostCard
    fill="floralWhite"
    icon={<Icons.InfoSquareIcon size={24} color={Palette.secondaryBlue700} />}
    title="Turn on SMS notifications"
    titleColor="secondaryBlue700"
    text="Please add your phone number to get important booking updates"
    button={<SecondaryButton title="Add phone number" onPress={onPress} style={styles.button} />}
  />
);

/**
 * The spread holds nothing but the two handlers. The Preferences row is no button of its own; the
 * card around it takes the press.
 */
export const PreferencesCard = (card: ClosableCardProps) => (
  <HostCard
    {...card}
    fill="mintCream"
    title="Optimize your spot settings"
    titleColor="primaryGreen800"
    text="Review required advanced notice and other important settings"
  >
    <Row style={styles.row}>
      <Icons.SettingsGearIcon color={Palette.primaryGreen600} />
      <SemiBoldP color="primaryGreen600">Preferences</SemiBoldP>
    </Row>
  </HostCard>
);

/**
 * The picture only decorates, so its label is empty and the title and text do the telling.
 */
export const CalendarCard = (card: ClosableCardProps) => (
  <HostCard
    {...card}
    fill="floralWhite"
    title="Set up your calendar"
    titleColor={DEEP_VIOLET}
    text="Add blocks to your calendar for unavailable times"
  >
    <Row style={styles.row}>
      <Icons.CalendarOutlineIcon size={24} color={STRIPE_VIOLET} />
      <Image accessibilityLabel="" source={WEEKDAYS} style={styles.weekdays} />
    </Row>
  </HostCard>
);

/**
 * The field looks like a select but is a plain row: a press on the card calls onPress, and the
 * choice is made elsewhere. It has no close button, so the card stays until the user has a
 * firstHear.
 */
export const FirstHearCard = ({ onPress }: CardProps) => (
  <HostCard
    onPress={onPress}
    fill="mintCream"
    Title={MediumM1}
    title="How did you first hear about Fennock?"
    titleColor="primaryGreen800"
  >
    <Row self="stretch" content="space-between" style={styles.field}>
      <RegularP color="lightGray">Select an option...</RegularP>
      <Icons.ChevronDownIcon size={16} color={Palette.lightGray} />
    </Row>
  </HostCard>
);

/**
 * The second logo is laid over the first: each circle is 40 wide and the second starts at 32, so
 * they overlap by 8. The small logo of 28 leaves 6 on each side within its circle.
 */
export const FacebookCard = (card: ClosableCardProps) => (
  <HostCard
    {...card}
    fill="facebookBackground"
    title="Join our Facebook group"
    titleColor="facebookTextColor"
    text="Connect with other hosts and share tips. All hosts are welcome!"
  >
    <Row>
      <Image accessibilityLabel="" source={FACEBOOK} style={styles.logo} />
      <View style={[styles.logo, styles.ownLogo]}>
        <SmallLogo size={28} />
      </View>
    </Row>
  </HostCard>
);

/**
 * Not closable. It goes when its rule in cardsToShow no longer holds, for instance once the host
 * has enough reviews.
 */
export const MarketingTipsCard = ({ onPress }: CardProps) => (
  <HostCard
    onPress={onPress}
    fill="azure"
    title="Let local dog parents know"
    titleColor="secondaryBlue700"
    text="Quick and easy marketing tips to expand your local reach"
  >
    <Row style={styles.row}>
      <Icons.MegaphoneIcon size={24} color={Palette.secondaryBlue500} />
      <Image accessibilityLabel="" source={PEOPLE} style={styles.people} />
    </Row>
  </HostCard>
);

/**
 * The text is an element rather than a string, which sets it in RegularS1. The picture has a label
 * here because no other words on the card name Stripe.
 */
export const PayoutSetupCard = ({ onPress }: CardProps) => (
  <HostCard
    onPress={onPress}
    fill="floralWhite"
    title="Set up to get paid"
    titleColor={DEEP_VIOLET}
    text={<RegularS1>Add a payout method so you can start receiving your earnings!</RegularS1>}
  >
    <Row style={styles.row}>
      <Icons.PayoutIcon color={STRIPE_VIOLET} />
      <Image accessibilityLabel="Stripe" source={STRIPE} style={styles.stripe} />
    </Row>
  </HostCard>
);

/**
 * The badge's show is fixed to true because the card itself appears only for a host with a top
 * spot.
 */
export const TopSpotCard = (card: ClosableCardProps) => (
  <HostCard
    {...card}
    fill="honeyDew"
    title="You have a top spot!"
    text="Your spot consistently provides amazing experiences to guests"
  >
    <TopBadge show style={styles.white} />
  </HostCard>
);

/**
 * The white background sets the badge off from the tinted card, as on the top spot card.
 */
export const RisingSpotCard = (card: ClosableCardProps) => (
  <HostCard
    {...card}
    fill="#FFF5E6"
    title="Your spot is a rising star!"
    text="Your spot is one of our most popular new spots"
  >
    <RisingStartBadge show style={styles.white} />
  </HostCard>
);

/**
 * Aligning the button to the start keeps it as wide as its title needs instead of stretching it
 * across the card. A logo's radius of 20 is half its side, which makes it a circle.
 */
const styles = StyleSheet.create({
  white: { backgroundColor: Palette.white },
  button: { alignSelf: 'flex-start', backgroundColor: Palette.white },
  row: { gap: 16 },
  weekdays: { width: 206, height: 26 },
  field: {
    height: 48,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Palette.fogGray,
    backgroundColor: Palette.white,
  },
  logo: { width: 40, height: 40, borderRadius: 20 },
  ownLogo: {
    position: 'absolute',
    left: 32,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Palette.white,
  },
  people: { width: 200, height: 32 },
  stripe: { width: 126, height: 18 },
});
