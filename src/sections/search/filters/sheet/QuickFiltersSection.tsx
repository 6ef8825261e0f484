/*
 * Lists four filters as switches, each with an icon, a title and a line of text. The rows keep no
 * state: they read the sheet's filter and toggle it by name.
 */
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { MediumP, RegularS1 } from '@/ui/text/variants';
import { SwitchRow } from './filterRows';
import { FilterSection } from './FilterSection';
import type { FilterSheet } from './useFilterSheet';

/**
 * The const assertion keeps the names as literal types, which toggleSpotFiler needs to accept
 * them.
 */
const QUICK_FILTERS = [
  {
    name: 'topSpots',
    icon: <Icons.RewardIcon size={24} color={Palette.primaryGreen500} />,
    title: 'Top spots',
    line: 'Spots with a ‘top spot’ badge',
  },
  {
    name: 'newSpots',
    icon: <Icons.HelloIcon size={24} />,
    title: 'New spots',
    line: 'Spots that have been published recently',
  },
  {
    name: 'cleanerSpots',
    icon: <Icons.CleanIcon size={24} />,
    title: 'Cleaner spots',
    line: 'Spots with higher cleaning ratings',
  },
  {
    name: 'roamcardDiscount',
    icon: <Icons.RoamcardIcon />,
    title: 'Member discount',
    line: 'Spots offering discounts for members',
  },
] as const;

/**
 * A switch is on when its key is in the filter, whatever the value. That works because the sheet
 * drops falsy entries on opening and removes the key when one is turned off.
 */
export const QuickFiltersSection = ({ sheet }: { sheet: FilterSheet }) => (
  <FilterSection title="Quick filters">
    {QUICK_FILTERS.map(({ name, icon, title, line }) => (
      <SwitchRow
        key={name}
        icon={icon}
        label={title}
        value={name in sheet.filter}
        onChange={() => sheet.toggleSpotFiler(name)}
      >
        <MediumP>{title}</MediumP>
        <RegularS1>{line}</RegularS1>
      </SwitchRow>
    ))}
  </FilterSection>
);
