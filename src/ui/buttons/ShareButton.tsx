/*
 * Draws a share icon that, when pressed, queries a short link for the spot and passes the title
 * and link on to `shareMessage`. A failed query, or an answer without a link, ends the press
 * silently.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { graphqlClient } from '@/data/client/graphqlClient';
import { shareMessage } from '@/data/device/shareMessage';
import { SPOT_SHORT_URL } from '@/data/operations/spots/spotLinks';
import { Icons } from '@/icons/Icons';
import { IconButton } from './IconButton';

interface ShareButtonProps {
  spot: { id: string; title?: string | null };
  /** Where the link was shared, for its tracking. */
  source: string;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

export const ShareButton = ({ spot, source, color, style }: ShareButtonProps) => {
  const shareSpot = async () => {
    try {
      const { data } = await graphqlClient.query({
        query: SPOT_SHORT_URL,
        variables: { id: spot.id, medium: 'mobileapp', source },
      });
      // `filter(Boolean)` drops a null or empty title, so the link then goes out alone with no
      // blank line before it.
      if (data?.shareSpotLink) shareMessage([spot.title, data.shareSpotLink].filter(Boolean).join('\n'));
    } catch {
      // Without a link there is nothing to share.
    }
  };
  return (
    <IconButton aria-label="Share" hitSlop={{ left: 16 }} onPress={() => void shareSpot()} style={style}>
      <Icons.ShareOutlineIcon color={color} />
    </IconButton>
  );
};
