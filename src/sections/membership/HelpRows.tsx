import { View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { IconTextChevron } from '@/ui/rows/IconTextChevron';

interface HelpRowsProps {
  openFAQ: () => void;
  openMail: () => void;
  openInstantHelp?: () => void;
}

/** Where members and guests find answers. */
export const HelpRows = ({ openFAQ, openMail, openInstantHelp }: HelpRowsProps) => (
  <View>
    <IconTextChevron
      icon={<Icons.QuestionOutlineIcon size={24} color={Palette.deepGray} />}
      title="Membership FAQ"
      onPress={openFAQ}
    />
    <IconTextChevron
      icon={<Icons.EnvelopeIcon size={24} color={Palette.deepGray} />}
      title="Contact us"
      onPress={openMail}
    />
    {openInstantHelp && (
      <IconTextChevron
        icon={<Icons.ChatAiIcon size={24} color={Palette.deepGray} />}
        title="Instant help"
        onPress={openInstantHelp}
      />
    )}
  </View>
);
