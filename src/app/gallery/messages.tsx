/*
 * Raises flash messages and opens the image source sheet from plain buttons. `Page` mounts the two
 * providers, and the components beneath them take an opening function from a hook and call it on
 * press with the parameters of one case. The hooks are called in `Messages` and `Sources`, not in
 * `Page`, because a component can't read a context from a provider that it renders itself. What
 * the person picks comes back through callbacks and is shown as text.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { FlashMessageProvider, useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import { ImagePickerProvider, useImagePickerModal } from '@/flows/image-source/ImagePickerProvider';
import { Button } from '@/ui/buttons/Button';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { UnclearNotice } from '@/ui/feedback/UnclearNotice';
import { CommonModal, ModalBody } from '@/ui/sheet/CommonModal';
import { RegularP, SemiBoldM1 } from '@/ui/text/variants';

const Messages = () => {
  const showMessage = useFlashMessage();
  // The Delete button doesn't touch this state, so its message is raised while the sheet is still
  // open; only the sheet's `onClose` sets it back to false.
  const [open, setOpen] = useState(false);
  // Shared by a button on the page and by the one inside the sheet, so the same message can be
  // compared in both places.
  const showError = () =>
    showMessage({ type: 'error', description: 'The dog could not be deleted.', autoClose: false });
  return (
    <>
      <SemiBoldM1>Flash messages</SemiBoldM1>
      <SecondaryButton title="Defaults" onPress={() => showMessage()} />
      <SecondaryButton title="Error until closed" onPress={showError} />
      <SecondaryButton title="Generic" onPress={() => showMessage({ type: 'generic' })} />
      <SecondaryButton
        title="Checkout"
        onPress={() =>
          showMessage({
            type: 'checkout',
            title: 'Couldn’t complete checkout',
            description: 'Please fill in all required fields',
          })
        }
      />
      <SecondaryButton title="Over a sheet" onPress={() => setOpen(true)} />
      <UnclearNotice question="you are booked" />
      <CommonModal present={open} onClose={() => setOpen(false)} title="Delete Rex?">
        <ModalBody>
          <Button title="Delete" onPress={showError} />
        </ModalBody>
      </CommonModal>
    </>
  );
};

const Sources = () => {
  const openSheet = useImagePickerModal();
  const [chosen, setChosen] = useState('nothing');
  // Handlers common to both buttons. "Attachment" spreads them and adds `onPickFilePress`, so that
  // one extra handler is the whole difference between the two calls.
  const actions = {
    onTakePhotoPress: () => setChosen('the camera'),
    onOpenGalleryPress: () => setChosen('the gallery'),
  };
  return (
    <>
      <SemiBoldM1>Image source</SemiBoldM1>
      <RegularP>{`Chosen: ${chosen}`}</RegularP>
      <SecondaryButton title="Image" onPress={() => openSheet(actions)} />
      <SecondaryButton
        title="Attachment"
        onPress={() => openSheet({ ...actions, onPickFilePress: () => setChosen('a file') })}
      />
    </>
  );
};

export const Page = () => (
  <ImagePickerProvider>
    <FlashMessageProvider>
      <ScrollView contentContainerStyle={styles.page}>
        <Messages />
        <Sources />
      </ScrollView>
    </FlashMessageProvider>
  </ImagePickerProvider>
);

const styles = StyleSheet.create({
  page: { gap: 12, padding: 16, alignItems: 'flex-start' },
});
