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
      icon={<Icons.QuestionOutlineIcon color={Palette.deepGray} />}
      title="Membership FAQ"
      onPress={openFAQ}
    />
    <IconTextChevron icon={<Icons.EnvelopeIcon />} title="Contact us" onPress={openMail} />
    {openInstantHelp && (
      <IconTextChevron icon={<Icons.ChatAiIcon />} title="Instant help" onPress={openInstantHelp} />
    )}
  </View>
);
