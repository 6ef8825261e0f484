import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { FilterBadge } from '@/ui/buttons/FilterBadge';
import { BackTitleHeader } from './BackTitleHeader';
import { HeaderButton } from './HeaderButton';
import { headerParam } from './headerParams';
import type { TitleHeaderProps } from './TitleHeader';

/** With a funnel for filters. */
export const TitleFilterHeader = (props: TitleHeaderProps) => (
  <BackTitleHeader
    {...props}
    headerRight={() => (
      <HeaderButton route={props.route} calls="onFilterPress" label="Filters">
        <Icons.FunnelOutlineIcon size={24} color={Palette.deepGray} />
        <FilterBadge count={1} show={headerParam(props.route, 'showBadge') === true} />
      </HeaderButton>
    )}
  />
);
