/*
 * Offers a guest two ways to get help: the FAQ, which opens outside the app, and support, which
 * the page opens through openSupport.
 */
import { View } from 'react-native';
import { GUEST_FAQ } from '@/data/client/externalPages';
import { openOutside } from '@/data/device/openOutside';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { ItemDescription } from '@/ui/rows/ItemDescription';
import { VisitSection } from './VisitSection';

/**
 * Needs nothing from the component, so it lives outside and stays the same function from one
 * render to the next.
 */
const openFaq = () => {
  openOutside(GUEST_FAQ);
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
