/*
 * Offers a host two ways to an answer: the hosting FAQs, opened outside the app, and support,
 * reached through the parent's handler. The second item turns its divider off, as it closes the
 * block.
 */
import { View } from 'react-native';
import { HOST_FAQ } from '@/data/client/externalPages';
import { openOutside } from '@/data/device/openOutside';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Divider } from '@/ui/layout/Divider';
import { ItemDescription } from '@/ui/rows/ItemDescription';
import { SemiBoldM2 } from '@/ui/text/variants';

/**
 * Spread into both icons, so a change here keeps them alike.
 */
const grey = { size: 24, color: Palette.deepGray };

export const HostHelp = ({ openSupport }: { openSupport: () => void }) => (
  <View>
    <Divider margin={{ bottom: 24 }} />
    <SemiBoldM2>Have questions related to hosting?</SemiBoldM2>
    <ItemDescription
      icon={<Icons.ExternalLinkIcon {...grey} />}
      title="Read our hosting FAQs"
      description="Go to help center"
      onPress={() => openOutside(HOST_FAQ)}
    />
    <ItemDescription
      icon={<Icons.EmailOutlineIcon {...grey} />}
      title="Contact us"
      description="Get support"
      onPress={openSupport}
      showDivider={false}
    />
  </View>
);
