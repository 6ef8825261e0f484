/*
 * Draws the editing screen of a dog that is already loaded. Field values live in the state of
 * useDogEditor and go to the server when the footer button calls editor.save, while photos and
 * files go through useDogUploads and are read from the dog prop, not from the form. The current
 * tab is the one mounted, and it reports edits through change. The date picker, the removal
 * warning and the record viewer are siblings of the scroll view, driven by state from the hook or
 * from this component.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { crashlyticsError } from '@/data/analytics/crashReports';
import { VACCINATION_REQUIREMENTS_URL } from '@/data/client/externalPages';
import { showError } from '@/data/client/useOneAtATime';
import type { DogRecord } from '@/data/operations/dogs/dogs';
import { AVG_KEYBOARD_HEIGHT } from '@/data/rules/measures';
import { useHeaderParams } from '@/flows/headers/useHeaderParams';
import { Palette } from '@/palette';
import { showAlert } from '@/platform/alert';
import { KeyboardScrollView } from '@/platform/keyboard';
import { links } from '@/platform/links';
import { FooterButton } from '@/ui/buttons/FooterButton';
import { SelectTimeModal } from '@/ui/calendars/SelectTimeModal';
import { WarningModal } from '@/ui/sheet/WarningModal';
import { DogHealth } from '../health/DogHealth';
import type { RecordFile } from '../health/RecordFiles';
import { canOpen, needsOwnApp } from '../health/records';
import { RecordViewer } from '../health/RecordViewer';
import { DogInfo } from '../info/DogInfo';
import { DogPhotos } from '../photos/DogPhotos';
import { useDogUploads } from '../useDogUploads';
import { EditDogTabs, type DogTab } from './EditDogTabs';
import { useDogEditor } from './useDogEditor';

/**
 * The dog has to be complete when the editor mounts, because the form is filled from it at the
 * first render.
 */
interface DogEditorProps {
  dog: DogRecord;
  navigation: GuestScreenProps<'EditDog'>['navigation'];
}

/**
 * A failed opening is passed to crashlyticsError, whereas a failure to open a dog's own file goes
 * to showError. The void marks the promise as deliberately not awaited.
 */
const openVaccinations = () => void links.open(VACCINATION_REQUIREMENTS_URL).catch(crashlyticsError);

/** The tabs share one form and one button that saves it. Photos and papers are saved as they change. */
export const DogEditor = ({ dog, navigation }: DogEditorProps) => {
  // Switching tabs unmounts the previous one, so a tab must not hold unsaved values itself; they
  // survive because the form is kept in useDogEditor, above the tabs.
  const [tab, setTab] = useState<DogTab>('Dog info');
  // The address that RecordViewer displays; undefined means that the viewer is closed.
  const [shownRecord, setShownRecord] = useState<string>();
  const editor = useDogEditor(dog, navigation);
  // Its uploading and changing flags also feed the footer button, which therefore shows loading
  // during an upload as well as during a save.
  const uploads = useDogUploads(dog.id);
  const { form, change } = editor;

  // Taken once at mount, with no setter kept: the header goes on showing the name the dog had on
  // opening, while the name field is edited or the dog is read again.
  const [title] = useState(dog.name ?? '');
  useHeaderParams({ pageTitle: title });

  const openFile = ({ uploadedFile }: RecordFile) => {
    if (!uploadedFile || !canOpen(uploadedFile)) return showAlert('Error', 'This file can’t be opened.');
    if (needsOwnApp(uploadedFile)) void links.open(uploadedFile).catch(showError);
    else setShownRecord(uploadedFile);
  };

  // SelectTimeModal is mounted just while a date is being picked, but WarningModal stays mounted
  // and is switched by its present prop, since the removal finishes its work from onModalHide.
  return (
    <View style={styles.screen}>
      <KeyboardScrollView contentContainerStyle={styles.content}>
        <EditDogTabs current={tab} onTabPress={setTab} />
        {tab === 'Dog info' && (
          <DogInfo
            form={form}
            change={change}
            showError={editor.showError}
            setShowDateModal={editor.openDate}
            deleteDog={editor.openRemoval}
            deleteLoading={editor.busy}
          />
        )}
        {tab === 'Photos' && (
          <View style={styles.photos}>
            <DogPhotos
              photos={dog.photos ?? []}
              addPhoto={uploads.addPhoto}
              loading={uploads.uploading || uploads.changing}
              managePhotos={() =>
                navigation.navigate('Modals', {
                  screen: 'ManagePhotos',
                  params: { dog, onDonePress: uploads.managePhotos },
                })
              }
            />
          </View>
        )}
        {tab === 'Health info' && (
          <DogHealth
            form={form}
            change={change}
            setShowDateModal={editor.openDate}
            openVaccinations={openVaccinations}
            files={dog.files}
            loading={uploads.uploading}
            addFiles={uploads.addFile}
            openFile={openFile}
            deleteFile={({ id }) => uploads.removeFile(id)}
          />
        )}
      </KeyboardScrollView>
      <FooterButton
        title="Save changes"
        loading={editor.busy || uploads.uploading || uploads.changing}
        onPress={editor.save}
        onCancelPress={navigation.goBack}
      />
      {editor.datePicker && (
        <SelectTimeModal {...editor.datePicker} present mode="date" title="" buttonTitle="Save" />
      )}
      <WarningModal
        {...editor.removal}
        text="Are you sure you want to remove this dog’s profile?"
        buttonTitle="Remove"
        secondaryButtonTitle="Cancel"
      />
      <RecordViewer url={shownRecord} onClose={() => setShownRecord(undefined)} />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  content: { paddingBottom: AVG_KEYBOARD_HEIGHT },
  photos: { padding: 16 },
});
