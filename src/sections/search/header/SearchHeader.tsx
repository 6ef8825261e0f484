/*
 * Shows the place and availability of the search, taken from the route options that the screen
 * sets, and keeps only whether the quick search sheet is open. The field and the filter button act
 * after the sign-in gate; the map switch and the back button act at once. The same options go on
 * to the sheet, which changes the search through their callbacks.
 */
import type { StackHeaderProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CreatedFrom } from '@/data/schema/createdFrom';
import { CommonHeader } from '@/flows/headers/CommonHeader';
import { useSignInGate } from '@/flows/sign-in/useSignInGate';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { IconButton } from '@/ui/buttons/IconButton';
import { BackButton } from '@/ui/buttons/BackButton';
import { useWasPresent } from '@/ui/sheet/useWasPresent';
import { availabilityText } from './availabilityText';
import { QuickSearchSheet } from './QuickSearchSheet';
import { SearchField } from './SearchField';
import type { SearchHeaderOptions } from './searchHeaderOptions';

/** Says where and when the guest searches, and opens what changes it. */
export const SearchHeader = (props: StackHeaderProps) => {
  const { navigation, back } = props;
  // The counterpart of the cast in `setSearchHeaderOptions`. Until the screen has set them, each
  // may be missing, hence the defaults and optional calls.
  const options = props.options as SearchHeaderOptions;
  const { searchFilter = {}, filtersApply, place = '', mapView, setMapView } = options;
  const [isSheetOpen, setSheetOpen] = useState(false);
  // Decides whether the sheet is mounted, while `isSheetOpen` decides whether it is presented, so
  // a closed sheet can still be there.
  const wasSheetOpen = useWasPresent(isSheetOpen);
  const afterSignIn = useSignInGate();

  return (
    <CommonHeader {...props} style={styles.bar}>
      {back && <BackButton color={Palette.darkGray} onPress={() => navigation.goBack()} />}
      <SearchField
        place={place}
        details={availabilityText(searchFilter)}
        filtersApply={filtersApply}
        onPress={() => afterSignIn(CreatedFrom.SearchApp, () => setSheetOpen(true))}
        onFilterPress={() => afterSignIn(CreatedFrom.SearchApp, () => options.onFilterPress?.())}
      />
      <IconButton aria-label={mapView ? 'Show the list' : 'Show the map'} onPress={() => setMapView?.()}>
        {mapView ? <Icons.ListIcon size={24} /> : <Icons.MapIcon size={24} />}
      </IconButton>
      {wasSheetOpen && <QuickSearchSheet {...options} present={isSheetOpen} setPresent={setSheetOpen} />}
    </CommonHeader>
  );
};

const styles = StyleSheet.create({
  bar: { gap: 12 },
});
