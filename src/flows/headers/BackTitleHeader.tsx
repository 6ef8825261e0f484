import { BackButton } from '@/ui/buttons/BackButton';
import { Text } from '@/ui/text/Text';
import { leaveScreen, TitleHeader, type TitleHeaderProps, titleOf } from './TitleHeader';

/** The usual header: back, and the title in the middle. */
export const BackTitleHeader = (props: TitleHeaderProps) => (
  <TitleHeader {...props} left={<BackButton onPress={() => leaveScreen(props)} />}>
    <Text role="heading" family="Medium" size="s1" align="center" numberOfLines={1}>
      {titleOf(props)}
    </Text>
  </TitleHeader>
);
