import {
  HELP_CENTER_URL,
  PRIVACY_POLICY_URL,
  STORE_URL,
  TRUST_SAFETY_URL,
} from '@/data/client/externalPages';
import { openOutside } from '@/data/device/openOutside';
import { MenuItem } from './MenuItem';

interface ExternalLinksProps {
  /** Gets what opens the page, and decides when. */
  onPressCallback: (open: () => void) => void;
  showHelp?: boolean;
  showPrivacy?: boolean;
}

/** The host's; a guest's account has rows and capitals of its own. */
export const ExternalLinks = ({
  onPressCallback,
  showHelp = true,
  showPrivacy = true,
}: ExternalLinksProps) => {
  const row = (title: string, url: string) => (
    <MenuItem isExternal title={title} onPress={() => onPressCallback(() => openOutside(url))} />
  );
  return (
    <>
      {row('Trust & Safety', TRUST_SAFETY_URL)}
      {showHelp && row('Help center', HELP_CENTER_URL)}
      {row('Fennock Store', STORE_URL)}
      {showPrivacy && row('Privacy Policy', PRIVACY_POLICY_URL)}
    </>
  );
};
