/*
 * Explains payouts through Stripe to a host who hasn't set them up, and leads to the pages where
 * that is done. The account check comes from `useAccountCheck` and is started when those pages
 * close, or by a retry. While it runs, the loader replaces the screen; if it fails, the failure is
 * shown above the button, which still works.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { HostPayoutsParams } from '@/app/routes/hostPayouts';
import type { HostScreenProps } from '@/app/routes/screenProps';
import { STRIPE_GUIDE } from '@/data/client/externalPages';
import { Icons } from '@/icons/Icons';
import type { Icon as IconToDraw } from '@/icons/standardIcon';
import { Palette } from '@/palette';
import { Button } from '@/ui/buttons/Button';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { Loader } from '@/ui/feedback/Loader';
import { Row } from '@/ui/layout/Row';
import { RegularP, SemiBoldM2 } from '@/ui/text/variants';
import { StripeLogo } from '../StripeLogo';
import { useAccountCheck } from './useAccountCheck';

/**
 * Called as a function while rendering, so it must not use hooks. It reads `styles` only when
 * called, which is why they can be defined further down.
 */
const point = (Icon: IconToDraw, text: string) => (
  <Row items="flex-start" self="stretch" style={styles.point}>
    <Icon size={24} color={Palette.deepGray} />
    <RegularP flex={1}>{text}</RegularP>
  </Row>
);

/** Tells how hosts get paid before they link a bank account. */
export const NewAccountPayoutScreen = ({
  navigation,
}: HostScreenProps<'PayoutNewAccount', HostPayoutsParams>) => {
  const { bottom } = useSafeAreaInsets();
  // `check` serves twice: as the `onClose` of the Stripe route and as the retry after a failure.
  const { checking, failed, check } = useAccountCheck(navigation);

  // Hides the button as well, so setup can't be started again from here while the check is
  // running.
  if (checking) return <Loader />;
  // The bottom inset is added to a padding of 24: an inset of 34 gives 58, in place of the 16 that
  // the other sides have. The guide's link is a text within a text, which lets it wrap with the
  // sentence and still take its own press.
  return (
    <ScrollView
      style={styles.screen}
      contentContainerStyle={[styles.content, { paddingBottom: 24 + bottom }]}
    >
      <Row self="stretch" content="space-between" style={styles.banner}>
        <SemiBoldM2 role="heading" color="primaryGreen800" flex={1}>
          Get paid by Fennock
        </SemiBoldM2>
        <Icons.PayoutIcon size={32} color={Palette.primaryGreen500} />
      </Row>
      <StripeLogo />
      {point(Icons.ShieldIcon, 'We use Stripe: a secure, world-class payment platform')}
      {point(Icons.CheckmarkOutlineIcon, 'It’s easy and quick to set up')}
      <View style={styles.advice}>
        <RegularP>
          For the smoothest experience, please set up your Stripe account on a laptop or desktop computer —
          mobile setup often causes errors. See our{' '}
          <RegularP
            onPress={() => navigation.navigate('RootWebView', { url: STRIPE_GUIDE })}
            style={styles.link}
          >
            Stripe guide
          </RegularP>
          .
        </RegularP>
      </View>
      {failed && (
        <LoadFailure text="We couldn’t see whether your Stripe account is set up." onRetryPress={check} />
      )}
      <Button title="Go through setup" onPress={() => navigation.navigate('Stripe', { onClose: check })} />
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  content: { gap: 24, padding: 16 },
  banner: { padding: 16, borderRadius: 12, backgroundColor: Palette.honeyDew },
  point: { gap: 16 },
  advice: { padding: 16, borderRadius: 12, backgroundColor: '#FDF8E6' },
  link: { textDecorationLine: 'underline' },
});
