/*
 * Lays out the support form and leaves its behaviour to `useCareRequest`, which supplies the
 * values, setters, error flags, attachments and `submit`. Category and message each have their own
 * flag for a missing value, while the subject has none and may go out empty. The attachments
 * object is passed on whole to `AttachmentsField`, and its upload flag also reaches the footer
 * button.
 */
import { StyleSheet, View } from 'react-native';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { Palette } from '@/palette';
import { KeyboardScrollView } from '@/platform/keyboard';
import { FooterButton } from '@/ui/buttons/FooterButton';
import { LabeledField } from '@/ui/fields/LabeledField';
import { LabeledSelect } from '@/ui/pickers/LabeledSelect';
import { RegularP } from '@/ui/text/variants';
import { AttachmentsField } from './AttachmentsField';
import { CATEGORY_OPTIONS } from './categories';
import { useCareRequest } from './useCareRequest';

/** Writes to the support team. */
export const CareRequestScreen = (props: GuestScreenProps<'CareRequest'>) => {
  const request = useCareRequest(props);
  // The button sits outside the scroll view and stays in sight. It shows as loading during an
  // upload too, so a request can't leave without a file that is still on its way.
  return (
    <View style={styles.page}>
      <KeyboardScrollView contentContainerStyle={styles.content}>
        <RegularP>Fill out the form below and our team will get back to you via email.</RegularP>
        <LabeledSelect
          label="Category"
          items={CATEGORY_OPTIONS}
          placeholder="Select category"
          value={request.category}
          onChange={request.setCategory}
          error={request.isCategoryMissed}
        />
        <LabeledField
          label="Subject (optional)"
          placeholder="e.g. “Help with payout setup”"
          value={request.subject}
          onChangeText={request.setSubject}
        />
        <LabeledField
          label="Tell us what’s going on"
          multiline
          placeholder="Please describe your issue or question in as much detail as possible."
          value={request.message}
          onChangeText={request.setMessage}
          missedValue={request.isMessageMissed}
        />
        <AttachmentsField files={request.files} />
      </KeyboardScrollView>
      <FooterButton
        title="Submit"
        loading={request.sending || request.files.uploading}
        onPress={request.submit}
      />
    </View>
  );
};

/**
 * `paddingBottom` overrides `padding` at the lower edge: 24 there, 16 on the other sides.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.white },
  content: { gap: 24, padding: 16, paddingBottom: 24 },
});
