/*
 * Holds the two rules sections of a visit: the shared ones, which need no data, and those of the
 * host, which are read from the spot. Both use the same section frame, and the host's part adapts
 * to what was filled in.
 */
import { HOST_PRESENCE_PREFERENCE } from '@/data/rules/spots/spotOptions';
import { ModalsName } from '@/flows/named-modals/ModalsName';
import { BannerAboutOthersRules } from '@/flows/rules/BannerAboutOthersRules';
import { GuestRulesShared } from '@/flows/rules/GuestRulesShared';
import { Icons } from '@/icons/Icons';
import type { VisitSpot } from '@/sections/booking/visit';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { IconTitleDescription } from '@/ui/rows/IconTitleDescription';
import { IconTitleStart } from '@/ui/rows/IconTitleStart';
import { MediumP, RegularP } from '@/ui/text/variants';
import { VisitSection } from './VisitSection';

export const GuestRules = () => (
  <VisitSection title="Fennock rules">
    <GuestRulesShared />
    <BannerAboutOthersRules bannerAbout={ModalsName.HostRules} />
  </VisitSection>
);

/**
 * Either row can stand alone, and both show when there are rules and a presence text. With
 * neither, the first row says that no rules were provided.
 */
export const HostRules = ({ spot }: { spot: VisitSpot }) => {
  const { rules, hostPresencePreference, host } = spot;
  // The looked-up text, not the raw preference, decides what shows, so a value without an entry in
  // the table counts as no preference.
  const presence = HOST_PRESENCE_PREFERENCE[hostPresencePreference ?? ''];
  return (
    <VisitSection title="Host rules">
      {(rules || !presence) && (
        <IconTitleStart>
          <UserAvatar size={24} url={host?.avatar} />
          <RegularP>{rules || 'No spot-specific rules provided by host.'}</RegularP>
        </IconTitleStart>
      )}
      {presence && (
        <IconTitleDescription>
          <Icons.HandShakeIcon />
          <MediumP>Is the host present</MediumP>
          <RegularP>{presence}</RegularP>
        </IconTitleDescription>
      )}
    </VisitSection>
  );
};
