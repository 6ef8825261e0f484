import { textUnderline } from '@/ui/styles/shadows';
import { Text } from '@/ui/text/Text';

/** A link within the fine print, of its size. */
export const TermsLink = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Text color="primaryGreen600" style={textUnderline} onPress={onPress}>
    {title}
  </Text>
);
