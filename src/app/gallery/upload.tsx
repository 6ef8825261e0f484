/*
 * A picked photo goes through three steps in order: its name and size are shown, the file is
 * uploaded to a signed address, and the user's record is updated. A failure in any of them ends
 * the chain and puts its message in the status text.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useGetUser } from '@/data/operations/people/currentUser';
import { Parent, UploadKind } from '@/data/schema/enumerations';
import { updateUserPhoto } from '@/flows/upload/attachments';
import { getSignAwsUrl } from '@/flows/upload/getSignAwsUrl';
import { type PickedPhoto, showImagePicker } from '@/flows/upload/showImagePicker';
import { uploadFileAws } from '@/flows/upload/uploadFile';
import { Button } from '@/ui/buttons/Button';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { BoldP, RegularP } from '@/ui/text/variants';

/** Picks a photo and makes it the picture of whoever is signed in to the local server. */
export const Page = () => {
  const { user } = useGetUser();
  const [status, setStatus] = useState('');
  // Stands after the hooks, which have to run in the same order on every render, whether or not
  // the user is loaded.
  if (!user) return null;

  const upload = async (photo: PickedPhoto) => {
    // Missing values get fallbacks: a photo of 800 × 600 without name or size reads ": 800 × 600,
    // 0 bytes".
    setStatus(`${photo.fileName ?? ''}: ${photo.width} × ${photo.height}, ${photo.fileSize ?? 0} bytes`);
    await uploadFileAws(photo, await getSignAwsUrl(photo, user.id, Parent.User, UploadKind.Avatar));
    // Comes after the awaited upload, so a failed upload leaves the user's record untouched.
    await updateUserPhoto(photo, user.id);
  };
  const pick = (method: 'launchCamera' | 'launchImageLibrary') =>
    showImagePicker(method, (photo) => {
      // The callback doesn't wait for the upload, so a rejection has to be caught here or it would
      // go unhandled.
      upload(photo).catch((error: Error) => setStatus(error.message));
    });

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <BoldP>The user’s picture</BoldP>
      <UserAvatar size={120} url={user.avatar} />
      <RegularP>{status}</RegularP>
      <Button title="Take a photo" onPress={() => pick('launchCamera')} />
      <Button title="Gallery" onPress={() => pick('launchImageLibrary')} />
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { gap: 12, padding: 16 },
});
