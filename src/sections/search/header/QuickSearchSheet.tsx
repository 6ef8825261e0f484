/*
 * Puts a place, dates and times together for one search, in a modal. The place comes from the
 * SearchPlaces screen, which gets callbacks of this sheet as route params and presents it again
 * through `setFocusSearch`; the rest comes from `QuickSearchForm` when its button is pressed. A
 * search then sends the point first and the filters after a delay. Closing forgets the picked
 * place, while the way to the place screen keeps it.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { GuestParams } from '@/app/routes/guest';
import { trackBrazeEvent } from '@/data/analytics/track';
import { trackGuestEvent } from '@/data/analytics/personEvents';
import { Row } from '@/ui/layout/Row';
import type { PlaceField } from '@/ui/maps/usePlaceSearch';
import { CommonModal, ModalBody } from '@/ui/sheet/CommonModal';
import { ModalHeaderStyle } from '@/ui/sheet/ModalHeaderStyle';
import { withoutFilters } from '../searchFilter';
import { quickSearchEvents } from './quickSearchEvents';
import { type Availability, QuickSearchForm } from './QuickSearchForm';
import { SearchField } from './SearchField';
import type { SearchHeaderOptions } from './searchHeaderOptions';

interface QuickSearchSheetProps extends SearchHeaderOptions {
  present: boolean;
  setPresent: (present: boolean) => void;
}

/** The search starts at the new place before its filters change. */
const FILTERS_DELAY = 200;

/** Where and when to search, in a few presses. */
export const QuickSearchSheet = ({
  present,
  setPresent,
  place = '',
  searchFilter = {},
  filtersApply,
  onFilterPress,
  setLocation,
  setSearchFilter,
  setupCurrentPosition,
}: QuickSearchSheetProps) => {
  const navigation = useNavigation<NavigationProp<GuestParams>>();
  /** Picked in this sheet, for its next search. */
  const [picked, setPicked] = useState<{ place: string; point?: { lat: number; lng: number } }>();
  // A place picked here goes before the one already searched, until `close` drops it.
  const shownPlace = picked?.place ?? place;
  const placeField = useRef<PlaceField>(null);
  // Each opening starts from the search, also while the sheet of the last one still fades.
  const [opening, setOpening] = useState({ present, count: 0 });
  // An opening adds 1 and a closing 0, so a sheet mounted open counts 0, then 0 when closed and 1
  // when opened again. As the key of the form, the count remounts it on opening but leaves it
  // alone during the fade.
  if (opening.present !== present) setOpening({ present, count: opening.count + Number(present) });

  const close = () => {
    setPresent(false);
    setPicked(undefined);
  };

  const openFilters = () => {
    close();
    onFilterPress?.();
  };

  /** Finding the address can take seconds. What the guest types meanwhile stays. */
  const fillInAddress = async () => {
    // Taken before the wait, together with its text. Afterwards the address goes in only if the
    // ref still holds a field with that same text.
    const field = placeField.current;
    if (!field) return;
    const textBefore = field.getAddressText();
    const handleChangeText = (address: string) => {
      if (placeField.current?.getAddressText() === textBefore) field.handleChangeText(address);
    };
    await setupCurrentPosition?.({ ...field, handleChangeText });
  };

  // Hides the sheet without `close`, which would also forget a place picked earlier.
  const openPlaces = () => {
    setPresent(false);
    navigation.navigate('SearchPlaces', {
      address: shownPlace,
      autocompleteRef: placeField,
      // Replaces the whole object, so the point of an earlier pick can't stay with a new name. It
      // has to run before `setLocation`, which only adds a point to a place that is already there.
      setAddress: (address) => setPicked({ place: address }),
      setCurrentLocation: fillInAddress,
      // A place without a point can't be searched.
      setLocation: (point) => setPicked((current) => current && point && { ...current, point }),
      setFocusSearch: setPresent,
    });
  };

  const search = ({ availableDates, availableTimes, openNow }: Availability) => {
    quickSearchEvents(availableDates.length, availableTimes.length, openNow).forEach((event) =>
      trackGuestEvent(event),
    );
    if (picked?.point) setLocation?.(picked.point, picked.place);
    // The updater gets the filter as it is after the delay. An empty list has length 0, and
    // spreading 0 adds nothing: no dates and one time leave `availableTimes` without an
    // `availableDates` key.
    setTimeout(() => {
      setSearchFilter?.((filter) => ({
        ...withoutFilters(filter, 'availableDates', 'availableTimes'),
        openNow,
        ...(availableDates.length && { availableDates }),
        ...(availableTimes.length && { availableTimes }),
      }));
    }, FILTERS_DELAY);
    close();
    trackBrazeEvent('search_performed');
  };

  return (
    <CommonModal
      present={present}
      onClose={close}
      headerType={ModalHeaderStyle.Empty}
      animationIn="pulse"
      animationOut="fadeOut"
      bodyStyle={styles.body}
    >
      <ModalBody>
        <Row self="stretch">
          <SearchField
            place={shownPlace}
            filtersApply={filtersApply}
            onPress={openPlaces}
            onFilterPress={openFilters}
          />
        </Row>
        <QuickSearchForm key={opening.count} searchFilter={searchFilter} onSearchPress={search} />
      </ModalBody>
    </CommonModal>
  );
};

const styles = StyleSheet.create({
  body: { borderRadius: 16 },
});
