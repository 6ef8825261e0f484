import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { BackTitleHeader } from './BackTitleHeader';
import { HeaderButton } from './HeaderButton';
import type { TitleHeaderProps } from './TitleHeader';

/** With an i for more information. */
export const TitleInfoHeader = (props: TitleHeaderProps) => (
  <BackTitleHeader
    {...props}
    headerRight={() => (
      <HeaderButton route={props.route} calls="onInfoPress" label="Information">
        <Icons.InfoCircleIcon size={24} color={Palette.deepGray} />
      </HeaderButton>
    )}
  />
);
