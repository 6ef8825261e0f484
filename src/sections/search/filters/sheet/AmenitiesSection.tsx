/*
 * Lists amenities as rows to tick, the further ones under headings that stay hidden until asked
 * for. Ticks are read from the sheet's filter and presses go back to it, so the one thing kept
 * here is whether the list is folded.
 */
import { Fragment, useState } from 'react';
import { amenityIcon } from '@/icons/AmenityIcons';
import { SemiBoldP } from '@/ui/text/variants';
import { formatAmenities } from '../filterOptions';
import { AMENITY_ROWS, MORE_AMENITIES } from './amenityRows';
import { CheckRow } from './filterRows';
import { FilterSection } from './FilterSection';
import { ShowMoreLess } from './ShowMoreLess';
import type { FilterSheet } from './useFilterSheet';

export const AmenitiesSection = ({ sheet }: { sheet: FilterSheet }) => {
  // Folding removes the further rows from view but not from the filter: an amenity ticked there
  // stays chosen.
  const [isCollapsed, setIsCollapsed] = useState(true);
  const chosen = formatAmenities(sheet.filter.amenities);
  // Shared by both lists. `AllWaterParks` borrows the icon of `KiddiePool`.
  const row = ([name, label]: [string, string]) => (
    <CheckRow
      key={name}
      Icon={amenityIcon(name === 'AllWaterParks' ? 'KiddiePool' : name)}
      label={label}
      checked={chosen.has(name)}
      onChecked={() => sheet.toggleAmenitiesFiler(name)}
    />
  );
  return (
    <FilterSection title="Amenities">
      {AMENITY_ROWS.map(row)}
      {!isCollapsed &&
        MORE_AMENITIES.map(({ heading, rows }) => (
          <Fragment key={heading}>
            <SemiBoldP role="heading">{heading}</SemiBoldP>
            {rows.map(row)}
          </Fragment>
        ))}
      <ShowMoreLess isCollapsed={isCollapsed} onPress={setIsCollapsed} />
    </FilterSection>
  );
};
