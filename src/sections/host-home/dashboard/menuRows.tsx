/*
 * Defines the rows of the host's menu, each a thin wrapper that fixes icon and title and passes
 * the press on. Plain rows come from the `menuRow` factory; those with a badge, a description or
 * an icon of their own are written out. Apart from the unread messages, counts arrive as props
 * from `HostMenu`.
 */
import { useUnreadMessagesCount } from '@/data/operations/chat/UnreadMessagesProvider';
import { Icons } from '@/icons/Icons';
import type { Icon } from '@/icons/standardIcon';
import { Palette } from '@/palette';
import { ItemBadge } from '@/ui/rows/ItemBadge';
import { ItemDescription } from '@/ui/rows/ItemDescription';

interface RowProps {
  onPress: () => void;
}

type CountRowProps = RowProps & { count: number };

/**
 * The look shared by most icons, and the default of `menuRow`.
 */
const grey = { size: 20, color: Palette.deepGray };

/** A row that only leads somewhere. */
const menuRow = (title: string, RowIcon: Icon, look = grey) => {
  // Made once per row when the module loads. Calling `menuRow` during a render would create a new
  // component type each time and remount the row.
  const MenuRow = ({ onPress }: RowProps) => (
    <ItemBadge icon={<RowIcon {...look} />} title={title} onPress={onPress} />
  );
  // Without this, every row from the factory would be called `MenuRow` in developer tools and
  // warnings.
  MenuRow.displayName = title;
  return MenuRow;
};

/**
 * The dashboard test finds rows by title followed by `Item`, as in `CalendarItem`, so a changed
 * title has to be changed there too.
 */
export const AddSpot = menuRow('Add a spot', Icons.AddCircleIcon);
export const Calendar = menuRow('Calendar', Icons.CalendarOutlineIcon);
export const Analytics = menuRow('Analytics', Icons.AnalyticsBarGraphIcon);
export const Community = menuRow('Community', Icons.DogsPadIcon);
export const Mentors = menuRow('Host mentor', Icons.HandShakeIcon);
export const MarketingTips = menuRow('Marketing tips', Icons.MegaphoneIcon);

/**
 * Stands alone in the menu, hence no divider.
 */
export const CompleteSpot = ({ onPress }: RowProps) => (
  <ItemDescription
    icon={<Icons.AddCircleIcon {...grey} />}
    title="Complete your spot"
    description="You're almost there!"
    showDivider={false}
    onPress={onPress}
  />
);

export const Visits = ({ onPress, count }: CountRowProps) => (
  <ItemBadge
    icon={<Icons.CalendarClockIcon {...grey} />}
    title="Reservations"
    badge={count}
    onPress={onPress}
  />
);

/**
 * Reads its own count, so `HostMenu` needn't know it. The hook runs at each render of this row and
 * must not become conditional.
 */
export const Messages = ({ onPress }: RowProps) => (
  <ItemBadge
    icon={<Icons.ChatBubbleOutlineIcon {...grey} />}
    title="Chat"
    badge={useUnreadMessagesCount()}
    onPress={onPress}
  />
);

export const Reviews = ({ onPress, count }: CountRowProps) => (
  <ItemBadge
    icon={<Icons.StarIcon size={20} color={Palette.alertWarning500} />}
    title="Reviews"
    badge={count}
    badgeColor="alertWarning600"
    onPress={onPress}
  />
);

/** `spotsCount` are the live ones. */
export const Spots = ({ onPress, count, spotsCount }: CountRowProps & { spotsCount: number }) => (
  <ItemBadge
    icon={<Icons.SpotIcon {...grey} />}
    title={count === 1 ? 'My spot' : 'My spots'}
    allSpots={count}
    spotsBadge={spotsCount}
    onPress={onPress}
  />
);

/**
 * The icon keeps its own default look instead of `grey`.
 */
export const Extras = ({ onPress }: RowProps) => (
  <ItemBadge icon={<Icons.StarCheckIcon />} title="My extras" onPress={onPress} />
);
