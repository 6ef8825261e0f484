/*
 * Shows a coloured card with the standing of a spot and a button that opens its performance page.
 * getSpotStatus derives a status from the spot's flags and numbers, and LOOKS supplies the
 * colours, icon and texts for it.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { HostScreenProps } from '@/app/routes/screenProps';
import type { ReviewedSpot } from '@/data/operations/records';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { Row } from '@/ui/layout/Row';
import { RegularP, SemiBoldP } from '@/ui/text/variants';
import { getSpotStatus } from './spotStatus';

/**
 * The keys must cover each status that getSpotStatus can return, so a new one there needs an entry
 * here. Icons are stored as components rather than elements, which lets the card set their size
 * and colour.
 */
const LOOKS = {
  top: {
    fill: Palette.honeyDew,
    color: Palette.primaryGreen500,
    Icon: Icons.RewardIcon,
    title: 'Top spot!',
    text: 'Your spot consistently provides amazing experiences to guests',
  },
  rising: {
    fill: Palette.lightOrange,
    color: '#D7860E',
    Icon: Icons.StarOutlineIcon,
    title: 'Rising star!',
    text: 'Learn how to become a top spot',
  },
  popular: {
    fill: Palette.azure,
    color: Palette.secondaryBlue500,
    Icon: Icons.CheckmarkOutlineIcon,
    title: 'Your spot is getting popular!',
    text: 'Learn how to become a top spot',
  },
};

export const SpotStatusCard = ({ spot }: { spot: ReviewedSpot }) => {
  const navigation = useNavigation<HostScreenProps<'HostReviews'>['navigation']>();
  const status = getSpotStatus(spot);
  // A repeatScore of 1.19 with a guestNumber of 4 ends here without a card, while 1.2 or 5 would
  // be enough for "popular".
  if (!status) return null;
  // `Icon` needs its capital letter: JSX would take a lower-case name for a built-in element.
  const { fill, color, Icon, title, text } = LOOKS[status];
  return (
    <View style={[styles.card, { backgroundColor: fill }]}>
      <Row self="stretch" style={styles.title}>
        <Icon size={24} color={color} />
        <SemiBoldP flex={1} style={{ color }}>
          {title}
        </SemiBoldP>
      </Row>
      <RegularP>{text}</RegularP>
      <SecondaryButton
        size="small"
        title="View progress"
        onPress={() => navigation.navigate('SpotEdit', { screen: 'SpotPerformance', params: { spot } })}
        style={styles.button}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 12 },
  title: { gap: 12 },
  button: { alignSelf: 'flex-start', backgroundColor: Palette.white },
});
