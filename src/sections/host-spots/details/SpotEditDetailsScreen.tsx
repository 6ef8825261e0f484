/*
 * Shows the form on which a host edits the details of one spot and saves them. The outer component
 * takes the id from the route and lets EditedSpot supply the spot, and the inner one builds the
 * form from it. The answers, the marks for missing ones and the save live in useDetails, whose
 * whole result is handed to the sections, so an edit made in one of them comes back here as new
 * state. When a save finds gaps, useDetails names a section and this screen scrolls to it.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HostScreenProps } from '@/app/routes/screenProps';
import type { SpotEditParams } from '@/app/routes/spotEdit';
import { crashlyticsLog } from '@/data/analytics/crashReports';
import type { HostSpot } from '@/data/operations/spots/hostSpots';
import { useLeave } from '@/flows/navigation/useLeave';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { KeyboardScrollView } from '@/platform/keyboard';
import { FooterButton } from '@/ui/buttons/FooterButton';
import { Labeled } from '@/ui/fields/Labeled';
import { useSectionLinks } from '@/ui/layout/useSectionLinks';
import { IconTitleStart } from '@/ui/rows/IconTitleStart';
import { PageTitle } from '@/ui/text/PageTitle';
import { RegularS1 } from '@/ui/text/variants';
import { EditedSpot } from '../EditedSpot';
import { HAZARD_TEXT } from '../helpTexts';
import { SizeControl } from '../publish/SizeControl';
import { AccessSection } from './AccessSection';
import { TextAnswer } from './DetailFields';
import { FencingSection } from './FencingSection';
import { OthersSection } from './OthersSection';
import { useDetails } from './useDetails';

type ScreenProps = HostScreenProps<'SpotDetails', SpotEditParams>;

/** What a spot is like: its ground, its neighbours and its way in. */
export const SpotEditDetailsScreen = ({ route, navigation }: ScreenProps) => {
  const { id } = route.params.spot;
  // The id is the sole dependency, so an ordinary re-render logs nothing and another spot logs
  // again.
  useEffect(() => crashlyticsLog(`SpotEdit, edit details, id:${id}`), [id]);
  return <EditedSpot id={id}>{(spot) => <DetailsForm spot={spot} navigation={navigation} />}</EditedSpot>;
};

/**
 * Kept apart from the screen because its hooks start from a spot, which is at hand just inside the
 * function given to EditedSpot.
 */
const DetailsForm = ({ spot, navigation }: { spot: HostSpot; navigation: ScreenProps['navigation'] }) => {
  // Held here and not in AccessSection, because the footer button has to wait for the photos too.
  const [loadingPhotos, setLoadingPhotos] = useState(false);
  const { scroll, start, scrollTo } = useSectionLinks();
  // The keys must match the names that openSection returns, since they are looked up by them
  // below. "space" uses the ref that the hook supplies, which sits on the title at the top.
  const sections = { space: start, others: useRef<View>(null), access: useRef<View>(null) };
  const leave = useLeave(navigation);
  // A successful save calls leave. The last argument turns a section's name into the ref to scroll
  // to.
  const details = useDetails(spot, leave, (section) => scrollTo(sections[section]));
  const openSupport = () =>
    navigation.navigate('CareRequest', { createdFrom: 'spot_edit_details_screen', spotId: spot.id });

  // The footer button shows as loading during a save, a place look-up or a photo load, so the host
  // sees that the form isn't ready to be sent.
  return (
    <View style={styles.screen}>
      <KeyboardScrollView ref={scroll} contentContainerStyle={styles.content}>
        <View ref={start}>
          <PageTitle>The space</PageTitle>
        </View>
        <Labeled label="Approx. spot size*">
          <SizeControl
            size={details.form.size}
            setSize={(size) => details.change({ size })}
            missing={details.missing.has('size')}
          />
        </Labeled>
        <IconTitleStart>
          <Icons.QuestionOutlineIcon size={24} color={Palette.deepGray} />
          <RegularS1>
            Not sure? Pick your best guess, we’ll help you with this when reviewing your spot!
          </RegularS1>
        </IconTitleStart>
        <FencingSection details={details} spot={spot} />
        <TextAnswer
          details={details}
          field="fencingDetail"
          title="Fencing details"
          placeholder="Please provide any other relevant information about fencing around your spot"
        />
        <TextAnswer
          details={details}
          field="hazards"
          title="Potential hazards"
          help={HAZARD_TEXT}
          placeholder="Tell us more"
        />
        <View ref={sections.others} style={styles.section}>
          <OthersSection details={details} spot={spot} />
        </View>
        <View ref={sections.access} style={styles.section}>
          <AccessSection
            details={details}
            spot={spot}
            openSupport={openSupport}
            loadingPhotos={loadingPhotos}
            setLoadingPhotos={setLoadingPhotos}
          />
        </View>
      </KeyboardScrollView>
      <FooterButton
        title="Save changes"
        loading={details.busy || details.place.isLookingUp || loadingPhotos}
        onPress={details.saveChanges}
        onCancelPress={navigation.goBack}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  content: { gap: 24, padding: 16 },
  section: { gap: 24 },
});
