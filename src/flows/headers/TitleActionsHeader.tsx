import { Icons } from '@/icons/Icons';
import { BackTitleHeader } from './BackTitleHeader';
import { HeaderButton } from './HeaderButton';
import type { TitleHeaderProps } from './TitleHeader';

/** With three dots for more actions. */
export const TitleActionsHeader = (props: TitleHeaderProps) => (
  <BackTitleHeader
    {...props}
    headerRight={() => (
      <HeaderButton route={props.route} calls="onDotsPress" label="More actions">
        <Icons.DotsIcon />
      </HeaderButton>
    )}
  />
);
