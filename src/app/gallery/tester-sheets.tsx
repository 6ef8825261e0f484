/*
 * Opens one of two sheets by its button; `open` holds the key of the mounted one, or undefined for
 * none.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { SecretModal } from '@/flows/server-switcher/SecretModal';
import { SurveyModal } from '@/flows/survey/SurveyModal';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';

const SHEETS = { Survey: SurveyModal, 'Server switcher': SecretModal };

export const Page = () => {
  const [open, setOpen] = useState<keyof typeof SHEETS>();
  // Undefined until a button is pressed. Clearing `open` on hide unmounts the sheet, so the next
  // press mounts a new one with fresh state.
  const Sheet = open && SHEETS[open];
  return (
    <View style={{ flex: 1, padding: 16, gap: 16 }}>
      <SecondaryButton title="Survey" onPress={() => setOpen('Survey')} />
      <SecondaryButton title="Server switcher" onPress={() => setOpen('Server switcher')} />
      {Sheet && <Sheet onModalHide={() => setOpen(undefined)} />}
    </View>
  );
};
