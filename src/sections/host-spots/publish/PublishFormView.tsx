/*
 * Lays out the form for publishing a spot: address, fence, size, optional photos and presence
 * questions, then the terms where they are asked for. The values, the checks and the publishing
 * itself sit in usePublishForm; this view hands it the draft and the record and draws what it
 * gives back. In return it lends the hook a way to scroll to a section, and errors show below the
 * fields that isMissing names.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HostScreenProps } from '@/app/routes/screenProps';
import type { HostSpot } from '@/data/operations/spots/hostSpots';
import { ENCLOSURE_TYPE } from '@/data/rules/spots/spotOptions';
import { Parent } from '@/data/schema/enumerations';
import { Palette } from '@/palette';
import { KeyboardScrollView } from '@/platform/keyboard';
import { Button } from '@/ui/buttons/Button';
import { FieldErrorStatus } from '@/ui/fields/FieldErrorStatus';
import { FieldLabel } from '@/ui/fields/FieldLabel';
import { Logo } from '@/ui/images/Logo';
import { useSectionLinks } from '@/ui/layout/useSectionLinks';
import { PickerSelect } from '@/ui/pickers/PickerSelect';
import { PageTitle } from '@/ui/text/PageTitle';
import { RegularM2, RegularP, RegularS1, SemiBoldM2 } from '@/ui/text/variants';
import { AddPhotos } from '../photo-upload/AddPhotos';
import { AddressSection } from './AddressSection';
import { optionsOf } from './options';
import { PresenceQuestions } from './PresenceQuestions';
import { SizeControl } from './SizeControl';
import { TermsBox } from './TermsBox';
import type { useDraft } from './useDraft';
import { usePublishForm } from './usePublishForm';

interface PublishFormViewProps {
  draft: ReturnType<typeof useDraft>;
  /**
   * Undefined as long as there is no record; the form draws all the same, with no photos.
   */
  spot: HostSpot | undefined;
  navigation: HostScreenProps<'PublishSpot'>['navigation'];
}

/**
 * Made once, outside the component, so the picker gets the same array at each render.
 */
const FENCING = optionsOf(ENCLOSURE_TYPE);

/**
 * Photos are tied to draft.id and not to the record, so adding them doesn't wait for the record.
 * While there is no id, AddPhotos gets no spot but can turn to findSpot.
 */
export const PublishFormView = ({ draft, spot, navigation }: PublishFormViewProps) => {
  const { scroll, start, scrollTo } = useSectionLinks();
  // Keyed by the names of the gaps that the hook reports. The address has the ref around the logo
  // and title, so a missing address brings the host back to the top of the form.
  const sections = { address: start, fence: useRef<View>(null), size: useRef<View>(null) };
  const photos = spot?.photos ?? [];
  const form = usePublishForm({
    draft,
    record: spot,
    photosCount: photos.length,
    navigation,
    scrollTo: (gap) => scrollTo(sections[gap], gap === 'address' ? 0 : 16),
  });
  // Asked here for 'address', 'fence' and 'size'. Terms not yet accepted have no error line in
  // this view; TermsBox gets just the answer and its setter.
  const { isMissing } = form;

  return (
    <KeyboardScrollView ref={scroll} style={styles.screen} contentContainerStyle={styles.content}>
      <View ref={start}>
        <Logo />
        <PageTitle align="center">List your property on Fennock!</PageTitle>
      </View>
      <AddressSection
        address={form.address}
        missing={isMissing('address')}
        onFocus={() => scroll.current?.scrollTo({ y: 100 })}
      />
      <View ref={sections.fence}>
        <FieldLabel>Is your spot fenced?</FieldLabel>
        <PickerSelect
          aria-label="Is your spot fenced?"
          items={FENCING}
          value={form.enclosureType}
          onChange={form.setEnclosureType}
          placeholder="Not selected"
        />
        <FieldErrorStatus text={isMissing('fence') ? 'Fencing information is required.' : undefined} />
      </View>
      <View ref={sections.size}>
        <FieldLabel>How large is your spot?</FieldLabel>
        <SizeControl
          size={form.size}
          setSize={form.setSize}
          missing={isMissing('size')}
          placeholder="Not selected"
        />
        <FieldErrorStatus text={isMissing('size') ? 'Size information is required.' : undefined} />
      </View>
      <View style={styles.photos}>
        <View>
          <SemiBoldM2 role="heading">
            Add photos <RegularM2>(optional)</RegularM2>
          </SemiBoldM2>
          <RegularP>Hosts that add 10+ photos get 10x more guests!</RegularP>
        </View>
        <AddPhotos
          spot={draft.id ? { id: draft.id } : undefined}
          findSpot={form.findSpot}
          spotPhotos={photos}
          parent={Parent.Spot}
          loadingPhotos={form.loadingPhotos}
          setLoadingPhotos={form.setLoadingPhotos}
        />
      </View>
      <PresenceQuestions form={form} />
      {form.asksForTerms && <TermsBox agreed={form.agreed} setAgreed={form.setAgreed} />}
      <View style={styles.end}>
        <Button title="Publish spot" loading={form.busy} onPress={form.publish} />
        <RegularS1 align="center">
          You’ll be able to manage your spot information and pricing in the following step.
        </RegularS1>
      </View>
    </KeyboardScrollView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  content: { gap: 24, padding: 16, paddingBottom: 40 },
  photos: { gap: 16 },
  end: { gap: 12 },
});
