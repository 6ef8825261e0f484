/*
 * Lays out the sheet on which a guest edits the filters and the sort of a search. One
 * useFilterSheet object holds the edited copy, and the sections read from it and call its methods,
 * so a change in one section shows in the others. The footer counts spots for the edited filter
 * and saves it. Cancelling just goes back, and the edits are lost with the screen's state.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import type { ModalParams } from '@/app/routes/modals';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { TrackEvent } from '@/data/analytics/events';
import { useOpeningReport } from '@/data/analytics/useOpeningReport';
import { dogsListOptions } from '@/data/rules/dogs/dogCounts';
import type { SortBy } from '@/data/schema/enumerations';
import { BasicScreenModal, ScreenModalBody, ScreenModalFooter } from '@/flows/modal-screens/BasicScreenModal';
import { PrivatePlayBanner } from '@/sections/spot-cards/PrivatePlayBanner';
import { FieldChevronDown } from '@/ui/fields/FieldChevronDown';
import { Row } from '@/ui/layout/Row';
import { PickerSelect } from '@/ui/pickers/PickerSelect';
import { MediumP, MediumS2, RegularS1 } from '@/ui/text/variants';
import { ActiveFilterButton } from '../ActiveFilterButton';
import { getLabel } from '../filterOptions';
import { AmenitiesSection } from './AmenitiesSection';
import { AvailabilitySection } from './AvailabilitySection';
import { DistractionsSection } from './DistractionsSection';
import { FilterSection } from './FilterSection';
import { FiltersFooter } from './FiltersFooter';
import { OptionButtons } from './OptionButtons';
import { PriceField } from './PriceField';
import { QuickFiltersSection } from './QuickFiltersSection';
import { SearchFilterPickerModal } from './SearchFilterPickerModal';
import { useFilterSheet } from './useFilterSheet';

/**
 * Built once when the module loads, so renders share the same list.
 */
const DOG_COUNTS = dogsListOptions(20);

/** Edits all filters of a search at once. */
export const SearchFiltersScreen = ({
  navigation,
  route: { params },
}: GuestScreenProps<'SearchFilter', ModalParams>) => {
  // The hook gets goBack as its way to close, and calls it after saving or resetting. Cancel uses
  // the same function without going through the hook.
  const sheet = useFilterSheet(params, navigation.goBack);
  const { filter, chips, sort } = sheet;
  // Tells whether the sort picker is open; the picked sort itself is kept in the sheet.
  const [isSorting, setIsSorting] = useState(false);
  useOpeningReport({ event: TrackEvent.FiltersModal });

  // This acts at once: the search gets empty filters and the sheet closes, with no press on "See
  // results" needed.
  const resetButton = (
    <TouchableOpacity accessibilityRole="button" hitSlop={10} onPress={sheet.resetFilter}>
      <MediumS2 color="primaryGreen500">Reset all</MediumS2>
    </TouchableOpacity>
  );
  // A function that returns an element, not a component. A component declared in here would be a
  // new type on each render, so React would remount the field and the guest would lose focus after
  // a keystroke.
  const price = (label: string, key: 'minimumPrice' | 'maximumPrice') => (
    <PriceField
      label={label}
      price={filter[key]}
      onPriceChange={(dollars) => sheet.onPriceChange(key, dollars)}
      onPriceBlur={() => sheet.onPriceBlur(key)}
    />
  );

  // The chips are empty for a search that came without filters; the fence section is then marked
  // as the first one. The notice options turn grey while "Open now" is on, but a press on one
  // still goes to the sheet, which swaps "Open now" for that notice. The sort picker has a fixed
  // type, so its callback ignores the type and casts the value to a sort.
  return (
    <BasicScreenModal title="Filter search" rightButton={resetButton}>
      <ScreenModalBody>
        {chips.length > 0 && (
          <FilterSection first title="Active filters">
            <Row self="stretch" wrap style={styles.chips}>
              {chips.map((chip) => (
                <ActiveFilterButton
                  key={chip.type}
                  title={chip.label}
                  selected={chip.selected}
                  onPress={() => sheet.onActiveFilterPress(chip)}
                />
              ))}
            </Row>
          </FilterSection>
        )}
        <FilterSection first={!chips.length} title="Fully fenced">
          <OptionButtons type="fence" sheet={sheet} />
        </FilterSection>
        <FilterSection title="Distance away">
          <RegularS1 color="mediumGray">Distance based on search location</RegularS1>
          <OptionButtons type="distance" sheet={sheet} />
        </FilterSection>
        <FilterSection title="Size">
          <OptionButtons type="size" sheet={sheet} />
        </FilterSection>
        <PrivatePlayBanner margin={{ bottom: 24 }} />
        <DistractionsSection sheet={sheet} />
        <FilterSection title="Review rating">
          <OptionButtons type="reviewRating" sheet={sheet} />
        </FilterSection>
        <AvailabilitySection sheet={sheet} />
        <FilterSection title="Advance notice required">
          <OptionButtons type="advanceNotice" sheet={sheet} greyed={filter.openNow} />
        </FilterSection>
        <QuickFiltersSection sheet={sheet} />
        <AmenitiesSection sheet={sheet} />
        <FilterSection>
          <MediumP role="heading">Number of dogs allowed per booking</MediumP>
          <PickerSelect
            aria-label="Number of dogs"
            items={DOG_COUNTS}
            placeholder="Any"
            value={filter.maximumDogsAllowed}
            onChange={sheet.onDogsNumberChange}
          />
        </FilterSection>
        <FilterSection title="Price">
          <Row self="stretch" items="flex-start" style={styles.prices}>
            {price('Minimum', 'minimumPrice')}
            {price('Maximum', 'maximumPrice')}
          </Row>
        </FilterSection>
        <FilterSection title="Sort spots by">
          <FieldChevronDown
            chevronColor="lightGray"
            text={getLabel('sortBy', sort)}
            onPress={() => setIsSorting(true)}
            style={styles.sort}
          />
        </FilterSection>
        <SearchFilterPickerModal
          type="sortBy"
          present={isSorting}
          onClose={() => setIsSorting(false)}
          selectedValue={sort}
          onChange={(_, value) => sheet.changeSort(value as SortBy)}
        />
      </ScreenModalBody>
      <ScreenModalFooter>
        <FiltersFooter
          filter={filter}
          countSpots={params.countSpots}
          onSavePress={sheet.saveFilter}
          onCancelPress={navigation.goBack}
        />
      </ScreenModalFooter>
    </BasicScreenModal>
  );
};

const styles = StyleSheet.create({
  chips: { gap: 8 },
  prices: { gap: 16 },
  sort: { marginBottom: 40 },
});
