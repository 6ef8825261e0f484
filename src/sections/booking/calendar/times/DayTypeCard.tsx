/*
 * Draws one part of the day as a radio button with an icon and a name. Being chosen raises the
 * card, having no times strikes the name through, and the colors depend on both.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Icons } from '@/icons/Icons';
import type { Icon } from '@/icons/standardIcon';
import { Palette } from '@/palette';
import { shadow } from '@/ui/styles/shadows';
import { capitalizeFirstLetter } from '@/ui/text/capitals';
import { MediumS1 } from '@/ui/text/variants';
import type { DayType } from './dayTimes';

interface DayTypeCardProps {
  dayType: DayType;
  selected: boolean;
  /** It has no times. It can be pressed all the same, and then says so. */
  disabled: boolean;
  onPress: () => void;
}

/**
 * The color is for the icon of a chosen part that has times. A part added to `DayType` won't
 * compile until it has its look here.
 */
const LOOKS: Record<DayType, [icon: Icon, activeColor: string]> = {
  morning: [Icons.DaySunriseIcon, '#CFC814'],
  afternoon: [Icons.SunnyIcon, '#EF9935'],
  evening: [Icons.MoonIcon, '#73B6D6'],
};

export const DayTypeCard = ({ dayType, selected, disabled, onPress }: DayTypeCardProps) => {
  const [TypeIcon, activeColor] = LOOKS[dayType];
  // Disabled goes before selected: a chosen part without times is raised, but its name and icon
  // are both softGray.
  const nameColor = disabled ? 'softGray' : selected ? 'darkGray' : 'deepGray';
  const iconColor = selected && !disabled ? activeColor : Palette[nameColor];
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={selected}
      onPress={onPress}
      style={[styles.card, selected && styles.raised]}
    >
      <TypeIcon size={24} color={iconColor} />
      <MediumS1 color={nameColor} style={disabled && styles.struck}>
        {capitalizeFirstLetter(dayType)}
      </MediumS1>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  card: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: Palette.white,
  },
  raised: shadow(0.15, 6, 4),
  struck: { textDecorationLine: 'line-through' },
});
