import { View } from 'react-native';
import { crashlyticsError } from '@/data/analytics/crashReports';
import { GUEST_FAQ } from '@/data/client/externalPages';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { links } from '@/platform/links';
import { ItemDescription } from '@/ui/rows/ItemDescription';
import { VisitSection } from '../VisitSection';

const openFaq = () => {
  links.open(GUEST_FAQ).catch(crashlyticsError);
};

export const GuestFaq = ({ openSupport }: { openSupport: () => void }) => (
  <VisitSection title="Have questions or concerns?">
    <View>
      <ItemDescription
        icon={<Icons.ExternalLinkIcon size={24} color={Palette.deepGray} />}
        title="Read our FAQs"
        description="Go to help center"
        onPress={openFaq}
      />
      <ItemDescription
        icon={<Icons.EnvelopeIcon size={24} color={Palette.deepGray} />}
        title="Contact us"
        description="Get support"
        onPress={openSupport}
      />
    </View>
  </VisitSection>
);
