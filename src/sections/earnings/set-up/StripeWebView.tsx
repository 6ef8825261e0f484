/*
 * Shows the onboarding pages in a web view, under a header with a close button. The address can be
 * built only once the access token and the email are there; until then the loader is all there is
 * to see below the header. The close button and the arrival at the last page both call the same
 * `close`, made by `useClosing` from the route's `onClose`.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HostPayoutsParams } from '@/app/routes/hostPayouts';
import type { HostScreenProps } from '@/app/routes/screenProps';
import { crashlyticsLog } from '@/data/analytics/crashReports';
import { baseUrl } from '@/data/client/environment';
import { buildUrl } from '@/flows/web-views/buildUrl';
import { CloseHeaderTitle } from '@/flows/web-views/CloseHeaderTitle';
import { useAccessToken } from '@/flows/web-views/useAccessToken';
import { USER_AGENT } from '@/flows/web-views/userAgent';
import { Palette } from '@/palette';
import { WebView } from '@/platform/web-view';
import type { PageChange } from '@/platform/web-view/types';
import { Loader } from '@/ui/feedback/Loader';
import { useClosing } from './useClosing';

const ONBOARDING = 'host_account/onboarding';

const LAST_PAGE = '/host_account/earnings/method';

/** The site may answer with or without "www". Other pages name its last one in their query. */
const isLastPage = (address = '') => address.replace(/[?#].*/, '').includes(LAST_PAGE);

/** The pages on which a host links a bank account. Whether that worked only the server tells. */
export const StripeWebView = ({ route, navigation }: HostScreenProps<'Stripe', HostPayoutsParams>) => {
  const { accessToken, email, uuid } = useAccessToken();
  // Starts as true, so the loader covers the wait for the token as well as the first page.
  const [loading, setLoading] = useState(true);
  const close = useClosing(navigation, route.params?.onClose);
  const address = accessToken && email ? buildUrl({ path: ONBOARDING }, accessToken, email, uuid) : undefined;

  // Tied to the address, so opening is logged when the address appears or changes and not on each
  // render.
  useEffect(() => {
    // Without the query, which holds the session.
    if (address) crashlyticsLog(`open stripe with url ${baseUrl}/${ONBOARDING}`);
  }, [address]);

  const onPageChange = (change: PageChange) => {
    if (isLastPage(change.address)) close();
    else setLoading(change.loading);
  };

  // The loader lies over the web view instead of replacing it: unmounting the view would stop the
  // very page that is being waited for.
  return (
    <View style={styles.screen}>
      <CloseHeaderTitle title="Stripe" onClosePress={close} />
      <View style={styles.page}>
        {address && (
          <WebView
            source={{ uri: address }}
            userAgent={USER_AGENT}
            keepsAllLinks
            onPageChange={onPageChange}
          />
        )}
        {loading && (
          <View style={[StyleSheet.absoluteFill, styles.loader]}>
            <Loader />
          </View>
        )}
      </View>
    </View>
  );
};

/**
 * The loader needs its own background, or the unfinished page would show through.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  page: { flex: 1 },
  loader: { backgroundColor: Palette.white },
});
