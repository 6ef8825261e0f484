/*
 * Shows the title of the list and, for those with published spots, the buttons for broadcasts and
 * settings and the banner. The flag on the user controls both the banner and the colour of the
 * gear, so dismissing the banner also turns the gear gray.
 */
import { useGetUser } from '@/data/operations/people/currentUser';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { IconButton } from '@/ui/buttons/IconButton';
import { Row } from '@/ui/layout/Row';
import { PageTitle } from '@/ui/text/PageTitle';
import { AutomatedMessagesBanner } from './AutomatedMessagesBanner';

interface ChatListHeaderProps {
  /** The viewer has published spots. */
  isHosting: boolean;
  onBroadcastPress: () => void;
  /**
   * Serves the gear and the banner's 'Learn more' alike.
   */
  onSettingsPress: () => void;
}

/** The title, with what hosts do for many conversations at once. */
export const ChatListHeader = ({ isHosting, onBroadcastPress, onSettingsPress }: ChatListHeaderProps) => {
  const { user } = useGetUser();
  // False while the user is still loading, so the banner doesn't flash up before the flag is
  // known.
  const hasBanner = !!user?.hostWelcomeMessageBanner;
  return (
    <>
      <Row self="stretch" content="space-between" margin={{ bottom: 8 }}>
        <PageTitle>Chat</PageTitle>
        {isHosting && (
          <Row style={{ gap: 20 }}>
            <IconButton aria-label="Broadcast message" onPress={onBroadcastPress}>
              <Icons.MegaphoneIcon size={24} color={Palette.deepGray} />
            </IconButton>
            <IconButton aria-label="Chat settings" onPress={onSettingsPress}>
              <Icons.SettingsGearIcon
                size={24}
                color={hasBanner ? Palette.secondaryBlue500 : Palette.deepGray}
              />
            </IconButton>
          </Row>
        )}
      </Row>
      {isHosting && user && hasBanner && (
        <AutomatedMessagesBanner user={user} onLearnMorePress={onSettingsPress} />
      )}
    </>
  );
};
