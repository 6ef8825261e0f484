/*
 * Lays a sideways scrolling bar of buttons over the top of its parent: share, one toggle for each
 * row of a table, and "More...". It holds no filter state: titles and ticks are read from
 * `filter`, and a press calls the handler of the same name from the props. All presses but share
 * pass through the sign-in gate first. The new `filter` that comes back from the parent redraws
 * the bar.
 */
import { memo } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { CreatedFrom } from '@/data/schema/createdFrom';
import { useSignInGate } from '@/flows/sign-in/useSignInGate';
import { AmenityIcons } from '@/icons/AmenityIcons';
import { Icons } from '@/icons/Icons';
import type { Icon as IconToDraw } from '@/icons/standardIcon';
import { Palette } from '@/palette';
import type { SearchFilter } from '../searchFilter';
import type { quickFilters } from './quickFilters';
import { SingleFilterButton } from './SingleFilterButton';

/**
 * One handler for each key of `quickFilters`, so a toggle added there must be passed here too. The
 * compiler does not ask for a row in the table below, though, and without one it has no button.
 */
interface FilterBlockLineProps extends Record<keyof typeof quickFilters, () => void> {
  filter: SearchFilter;
  openFiltersScreen: () => void;
  onShareButtonPress: () => void;
}

/** "FT_6_PLUS" gives "6+ ft fence". */
const fenceTitle = ({ fenceHeight }: SearchFilter) =>
  fenceHeight ? `${fenceHeight.replaceAll(/\D/g, '')}+ ft fence` : 'Fully fenced';

/** Filters for one press, over the results. Those come and change without it. */
export const FilterBlockLine = memo(({ filter, ...actions }: FilterBlockLineProps) => {
  // Takes the place a sign-in is asked from and the action to run.
  const afterSignIn = useSignInGate();
  const { amenities = [], distance, minimumSize } = filter;

  // Rows appear in this order. A distance or size that is off shows the value its toggle would
  // set: with no `distance` the title is "< 10 miles away" and unticked, and with 5 it is "< 5
  // miles away" and ticked. The fence is ticked by `enclosureType` alone, while its height changes
  // just the title.
  const filters: [keyof typeof quickFilters, IconToDraw, title: string, selected: boolean][] = [
    ['toggleOpenNow', Icons.FlashIcon, 'Open now', !!filter.openNow],
    ['toggleFence', Icons.FenceOutlineIcon, fenceTitle(filter), filter.enclosureType === 'FULLY_FENCED'],
    ['toggleWaterParks', Icons.KiddiePoolIcon, 'Water parks', amenities.includes('AllWaterParks')],
    ['toggleDogsPresent', Icons.DogOutlineIcon, 'Fewer dogs seen/heard', !!filter.dogsPresent],
    ['toggleDistance', Icons.PinIcon, `< ${distance || 10} miles away`, !!distance],
    ['toggleAcres', Icons.SizeIcon, `${minimumSize || 0.5}+ acres`, !!minimumSize],
    ['toggleTopSpots', Icons.TopSpotIcon, 'Top spots', !!filter.topSpots],
    ['toggleTrail', AmenityIcons.Trail, 'Hiking trails', amenities.includes('Trail')],
    ['toggleIndoor', AmenityIcons.Indoor, 'Indoor play space', amenities.includes('Indoor')],
  ];

  // Share has an empty title, so its `aria-label` is all that names it.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
      contentContainerStyle={styles.buttons}
    >
      <SingleFilterButton
        title=""
        aria-label="Share this search"
        Icon={Icons.ShareOutlineIcon}
        withOutMargin
        onPress={actions.onShareButtonPress}
      />
      {filters.map(([action, Icon, title, selected]) => (
        <SingleFilterButton
          key={action}
          title={title}
          Icon={Icon}
          selected={selected}
          onPress={() => afterSignIn(CreatedFrom.FiltersApp, actions[action])}
        />
      ))}
      <SingleFilterButton
        title="More..."
        Icon={Icons.SettingsSliderIcon}
        onPress={() => afterSignIn(CreatedFrom.FiltersApp, actions.openFiltersScreen)}
      />
    </ScrollView>
  );
});

/**
 * Being absolute, the bar takes no room in the layout, and what lies under it has to leave space.
 */
const styles = StyleSheet.create({
  // Over the top of its parent.
  bar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, backgroundColor: Palette.white },
  buttons: { gap: 8, paddingHorizontal: 16, paddingVertical: 8 },
});
