import { Text } from '@/ui/text/Text';

/** The product's name as its pictures carry it. */
export const FennockTitle = () => (
  <Text size="m1" family="Bold" color="white">
    Fennock
  </Text>
);
