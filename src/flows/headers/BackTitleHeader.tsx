import { TouchableOpacity } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Text } from '@/ui/text/Text';
import { leaveScreen, TitleHeader, type TitleHeaderProps, titleOf } from './TitleHeader';

/** The usual header: back, and the title in the middle. */
export const BackTitleHeader = (props: TitleHeaderProps) => (
  <TitleHeader
    {...props}
    left={
      <TouchableOpacity
        accessibilityRole="button"
        aria-label="Back"
        hitSlop={{ left: 16, right: 4, top: 10, bottom: 10 }}
        onPress={() => leaveScreen(props)}
      >
        <Icons.ChevronLeftIcon size={24} color={Palette.deepGray} />
      </TouchableOpacity>
    }
  >
    <Text role="heading" family="Medium" size="s1" align="center" numberOfLines={1}>
      {titleOf(props)}
    </Text>
  </TitleHeader>
);
