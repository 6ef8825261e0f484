/*
 * Shows at most one merit of a spot as a coloured card, by walking a table of looks in order and
 * drawing the first whose flag the spot carries.
 */
import { StyleSheet } from 'react-native';
import type { Spot } from '@/data/operations/records';
import { Icons } from '@/icons/Icons';
import { IconTitleDescription } from '@/ui/rows/IconTitleDescription';
import { colorOf } from '@/ui/styles/colors';
import { RegularP, SemiBoldP } from '@/ui/text/variants';

/**
 * The order is the priority: a spot that is both new and top gets "New spot", as that entry stands
 * first. `as const` keeps each flag a literal, so that `spot[flag]` stays typed.
 */
const LOOKS = [
  {
    flag: 'new',
    Icon: Icons.HelloIcon,
    title: 'New spot',
    text: 'This spot was published recently. Be among the first to try it!',
    color: 'secondaryBlue500',
    background: 'azure',
  },
  {
    flag: 'top',
    Icon: Icons.RewardIcon,
    title: 'Top spot!',
    text: 'This spot consistently provides amazing experiences to guests',
    color: 'primaryGreen500',
    background: 'honeyDew',
  },
  {
    flag: 'risingStar',
    Icon: Icons.StarOutlineIcon,
    title: 'Rising star',
    text: 'This is one of our most popular new spots',
    color: '#D7860E',
    background: 'lightOrange',
  },
] as const;

/** The first of a spot's merits. */
export const SpotStatusBanner = ({ spot }: { spot: Spot }) => {
  const look = LOOKS.find(({ flag }) => spot[flag]);
  // A spot with none of the flags gets no card at all.
  if (!look) return null;
  const { Icon, title, text, color, background } = look;
  return (
    <IconTitleDescription style={[styles.card, { backgroundColor: colorOf(background) }]}>
      <Icon size={24} color={colorOf(color)} />
      <SemiBoldP color={color}>{title}</SemiBoldP>
      <RegularP>{text}</RegularP>
    </IconTitleDescription>
  );
};

const styles = StyleSheet.create({ card: { padding: 16, borderRadius: 8 } });
