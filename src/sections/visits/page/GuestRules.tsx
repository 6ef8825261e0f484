/*
 * Puts the shared guest rules under a section title, with a banner below them that is given the
 * HostRules modal name.
 */
import { ModalsName } from '@/flows/named-modals/ModalsName';
import { BannerAboutOthersRules } from '@/flows/rules/BannerAboutOthersRules';
import { GuestRulesShared } from '@/flows/rules/GuestRulesShared';
import { VisitSection } from '../VisitSection';

export const GuestRules = () => (
  <VisitSection title="Fennock rules">
    <GuestRulesShared />
    <BannerAboutOthersRules bannerAbout={ModalsName.HostRules} />
  </VisitSection>
);
