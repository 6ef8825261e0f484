/*
 * Hides and shows the link to account deletion behind a line of text. The open state is local, and
 * the link merely calls openDeletion, so the parent decides where it leads.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { FieldLabel } from '@/ui/fields/FieldLabel';
import { textUnderline } from '@/ui/styles/shadows';
import { MediumP, RegularP } from '@/ui/text/variants';

/** Keeps the way to the account's deletion out of sight until somebody looks for it. */
export const AdvancedOptions = ({ openDeletion }: { openDeletion: () => void }) => {
  // Kept nowhere else, so the section is closed again whenever the component is mounted anew.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View>
      <MediumP role="button" aria-expanded={isOpen} color="mediumGray" onPress={() => setIsOpen(!isOpen)}>
        {isOpen ? '- Hide advanced options' : '+ Show advanced options'}
      </MediumP>
      {isOpen && (
        <View>
          <FieldLabel style={{ marginTop: 16 }}>Delete my account</FieldLabel>
          <RegularP>
            If for any reason you want to permanently delete your Fennock account, you can do it{' '}
            <MediumP color="primaryGreen500" onPress={openDeletion} style={textUnderline}>
              here.
            </MediumP>
          </RegularP>
        </View>
      )}
    </View>
  );
};
