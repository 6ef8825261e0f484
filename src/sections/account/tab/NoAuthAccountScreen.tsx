/*
 * Fills the account tab while nobody is signed in: the sign-up block of `NoAuthTab`, then a row
 * for future hosts and the outside pages. `AccountApp` is passed on as the origin of a sign-up.
 * `showHelp` keeps its default here, so the help center is among the links.
 */
import type { GuestTabsParams } from '@/app/routes/guest';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { CreatedFrom } from '@/data/schema/createdFrom';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { NoAuthTab } from '@/sections/auth/NoAuthTab';
import { Divider } from '@/ui/layout/Divider';
import { ExternalLinks } from './ExternalLinks';
import { Item } from './Item';

/**
 * Space above and below both dividers.
 */
const APART = { vertical: 24 };

/** The same tab while nobody is signed in. */
export const NoAuthAccountScreen = ({ navigation }: GuestScreenProps<'Account', GuestTabsParams>) => (
  <NoAuthTab title="Account" createdFrom={CreatedFrom.AccountApp} navigation={navigation}>
    <Divider margin={APART} />
    <Item title="Host with Fennock" onPress={() => navigation.navigate('CreateHostProfile')}>
      <Icons.SpotIcon size={20} color={Palette.deepGray} />
    </Item>
    <Divider margin={APART} />
    <ExternalLinks />
  </NoAuthTab>
);
