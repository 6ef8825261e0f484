import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { GuestParams } from '@/app/routes';
import { trackBrazeEvent } from '@/data/analytics/track';
import { trackGuestEvent } from '@/data/analytics/trackGuestEvent';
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
  place: string;
  setPlace: (place: string) => void;
  onFilterPress: () => void;
}

/** The search starts at the new place before its filters change. */
const FILTERS_DELAY = 200;

/** Where and when to search, in a few presses. */
export const QuickSearchSheet = ({
  present,
  setPresent,
  place,
  setPlace,
  searchFilter = {},
  filtersApply,
  onFilterPress,
  setLocation,
  setSearchFilter,
  setupCurrentPosition,
}: QuickSearchSheetProps) => {
  const navigation = useNavigation<NavigationProp<GuestParams>>();
  /** Where the place lies that was picked last. Every later search goes there again. */
  const point = useRef<{ lat: number; lng: number }>(undefined);
  const placeField = useRef<PlaceField>(null);
  // Each opening starts from the search, also while the sheet of the last one still fades.
  const [opening, setOpening] = useState({ present, count: 0 });
  if (opening.present !== present) setOpening({ present, count: opening.count + Number(present) });

  /** Finding the address can take seconds. What the guest types meanwhile stays. */
  const fillInAddress = async () => {
    const field = placeField.current;
    if (!field) return;
    const textBefore = field.getAddressText();
    const handleChangeText = (address: string) => {
      if (placeField.current?.getAddressText() === textBefore) field.handleChangeText(address);
    };
    await setupCurrentPosition?.({ ...field, handleChangeText });
  };

  const openPlaces = () => {
    setPresent(false);
    navigation.navigate('SearchPlaces', {
      address: place,
      autocompleteRef: placeField,
      setAddress: setPlace,
      setCurrentLocation: fillInAddress,
      setLocation: (location) => {
        point.current = location;
      },
      setFocusSearch: setPresent,
    });
  };

  const search = ({ availableDates, availableTimes, openNow }: Availability) => {
    quickSearchEvents(availableDates.length, availableTimes.length, openNow).forEach((event) =>
      trackGuestEvent(event),
    );
    if (point.current) setLocation?.(point.current);
    setTimeout(() => {
      setSearchFilter?.((filter) => ({
        ...withoutFilters(filter, 'availableDates', 'availableTimes'),
        openNow,
        ...(availableDates.length && { availableDates }),
        ...(availableTimes.length && { availableTimes }),
      }));
    }, FILTERS_DELAY);
    setPresent(false);
    trackBrazeEvent('search_performed');
  };

  return (
    <CommonModal
      present={present}
      onClose={() => setPresent(false)}
      headerType={ModalHeaderStyle.Empty}
      animationIn="pulse"
      animationOut="fadeOut"
      bodyStyle={styles.body}
    >
      <ModalBody>
        <Row self="stretch">
          <SearchField
            place={place}
            filtersApply={filtersApply}
            onPress={openPlaces}
            onFilterPress={onFilterPress}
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
