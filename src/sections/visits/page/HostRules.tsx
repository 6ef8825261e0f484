/*
 * Shows what the host asks of guests, in one or two rows. The first carries the written rules
 * beside the host's avatar, the second the host's presence.
 */
import { HOST_PRESENCE_PREFERENCE } from '@/data/rules/spotOptions';
import { Icons } from '@/icons/Icons';
import type { VisitSpot } from '@/sections/booking/visit';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { IconTitleDescription } from '@/ui/rows/IconTitleDescription';
import { IconTitleStart } from '@/ui/rows/IconTitleStart';
import { MediumP, RegularP } from '@/ui/text/variants';
import { VisitSection } from '../VisitSection';

export const HostRules = ({ spot }: { spot: VisitSpot }) => {
  // With a preference but no rules only the presence row shows. With neither, the first row stays
  // and says that no rules were provided, so the section is not left empty.
  const { rules, hostPresencePreference, host } = spot;
  return (
    <VisitSection title="Host rules">
      {(rules || !hostPresencePreference) && (
        <IconTitleStart>
          <UserAvatar size={24} url={host?.avatar} />
          <RegularP>{rules || 'No spot-specific rules provided by host.'}</RegularP>
        </IconTitleStart>
      )}
      {hostPresencePreference && (
        <IconTitleDescription>
          <Icons.HandShakeIcon />
          <MediumP>Is the host present</MediumP>
          <RegularP>{HOST_PRESENCE_PREFERENCE[hostPresencePreference]}</RegularP>
        </IconTitleDescription>
      )}
    </VisitSection>
  );
};
