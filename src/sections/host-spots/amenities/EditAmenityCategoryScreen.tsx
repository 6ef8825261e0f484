/*
 * Lists the catalogue's amenities of one category with checkboxes, followed by the host's custom
 * ones. The data arrives in the route's params and goes to useCategory, which provides the chosen
 * and custom names together with the functions that change and save them. The add button's handler
 * opens AddAmenityModal, and the name entered there goes to addCustom.
 */
import { Fragment, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { HostScreenProps } from '@/app/routes/screenProps';
import type { SpotEditParams } from '@/app/routes/spotEdit';
import { SAFETY_TIPS } from '@/data/client/externalPages';
import { useHeaderParams } from '@/flows/headers/useHeaderParams';
import { useLeave } from '@/flows/navigation/useLeave';
import { Palette } from '@/palette';
import { FooterButton } from '@/ui/buttons/FooterButton';
import { Divider } from '@/ui/layout/Divider';
import { SemiBoldM2 } from '@/ui/text/variants';
import { AddAmenityModal } from './AddAmenityModal';
import { AmenityCallout } from './AmenityCallout';
import { AmenityItem } from './AmenityItem';
import { useCategory } from './useCategory';

/** Chooses the amenities of one category. */
export const EditAmenityCategoryScreen = ({
  route,
  navigation,
}: HostScreenProps<'EditAmenity', SpotEditParams>) => {
  const { name: category, amenities } = route.params;
  const [isAdding, setIsAdding] = useState(false);
  // The hook gets the whole params and the function for leaving the screen. Custom names are a
  // list of their own, and each is drawn checked, so pressing one removes it.
  const { chosen, custom, toggle, addCustom, removeCustom, save, busy } = useCategory(
    route.params,
    useLeave(navigation),
  );
  // Copied first, because sort works in place and would reorder the array inside the route's
  // params. The comparison is by character code, which puts capitals before small letters.
  const sorted = useMemo(
    () => [...amenities].sort((one, other) => (one.name < other.name ? -1 : 1)),
    [amenities],
  );
  // The handler uses nothing but the state setter, which stays the same, so one kept from an
  // earlier render still works.
  useHeaderParams({ onAddPress: () => setIsAdding(true) });

  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        {sorted.map(({ name, component }, index) => {
          // Amenities are told apart by name, which is also the row's key, so names have to be
          // unique within a category.
          const isChosen = chosen.includes(name);
          return (
            <Fragment key={name}>
              <AmenityItem
                name={name}
                component={component}
                checked={isChosen}
                onPress={() => toggle(name)}
              />
              {isChosen && (
                <AmenityCallout
                  component={component}
                  onTipsPress={() => navigation.navigate('RootWebView', { url: SAFETY_TIPS })}
                />
              )}
              {index < sorted.length - 1 && <Divider />}
            </Fragment>
          );
        })}
        {custom.length > 0 && <SemiBoldM2 margin={{ top: 24 }}>Custom</SemiBoldM2>}
        {custom.map((name) => (
          <AmenityItem key={name} name={name} checked onPress={() => removeCustom(name)} />
        ))}
      </ScrollView>
      <FooterButton title="Save changes" loading={busy} onPress={save} onCancelPress={navigation.goBack} />
      <AddAmenityModal
        present={isAdding}
        onClose={() => setIsAdding(false)}
        save={addCustom}
        title={category}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  content: { padding: 16 },
});
