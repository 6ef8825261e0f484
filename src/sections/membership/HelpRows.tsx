/*
 * Lists the FAQ and contact rows, and a third for instant help where the caller has a way to open
 * it. Each row just calls the function it was given.
 */
import { View } from 'react-native';
import { Icons } from '@/icons/Icons';
import type { Icon } from '@/icons/standardIcon';
import { Palette } from '@/palette';
import { IconTextChevron } from '@/ui/rows/IconTextChevron';

interface HelpRowsProps {
  openFAQ: () => void;
  openMail: () => void;
  /**
   * Leaving this out removes the row, which is how RoamcardConfirmation goes without it.
   */
  openInstantHelp?: () => void;
  /**
   * A component and not an element, because HelpRows sets its size and colour itself.
   */
  MailIcon?: Icon;
}

/** Where members and guests find answers. */
export const HelpRows = ({
  openFAQ,
  openMail,
  openInstantHelp,
  MailIcon = Icons.EnvelopeIcon,
}: HelpRowsProps) => (
  <View>
    <IconTextChevron
      icon={<Icons.QuestionOutlineIcon size={24} color={Palette.deepGray} />}
      title="Membership FAQ"
      onPress={openFAQ}
    />
    <IconTextChevron
      icon={<MailIcon size={24} color={Palette.deepGray} />}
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
