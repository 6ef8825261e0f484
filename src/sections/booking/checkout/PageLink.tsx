import { Text } from '@/ui/text/Text';

/** A link within a text, of that text's size. */
export const PageLink = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Text color="primaryGreen500" onPress={onPress}>
    {title}
  </Text>
);
