/*
 * Picks the keys for the phone's platform out of the services configuration and hands them to six
 * separate starts. Each start runs inside `send`, which swallows a throw as well as a rejection,
 * so one that fails leaves the others untouched. Nothing is awaited, so a caller can't take any
 * service to be ready when the function returns.
 */
import { crashlyticsLog } from '@/data/analytics/crashReports';
import { send } from '@/data/analytics/send';
import { facebookAppId, isDev } from '@/data/client/environment';
import { analytics } from '@/platform/analytics';
import { appsFlyer } from '@/platform/appsflyer';
import { braze } from '@/platform/braze';
import { facebook } from '@/platform/facebook';
import { connectionType } from '@/platform/network';
import { os } from '@/platform/os';
import { tikTok } from '@/platform/tiktok';
import * as services from '../../../config/services.json';

/** Starts what measures the app. Nothing on screen waits for it or learns of a failure. */
export const startServices = () => {
  const { androidPackage, appStoreId, appsFlyerDevKey } = services;
  const isIphone = os === 'ios';
  const { endpoint, iosApiKey, androidApiKey } = services.braze;
  const { appId, secret } = services.tikTok[isIphone ? 'ios' : 'android'];

  void send(() => analytics.start());
  void send(() => braze.start(isIphone ? iosApiKey : androidApiKey, endpoint));
  void send(() => facebook.start(facebookAppId));
  void send(() => appsFlyer.start({ devKey: appsFlyerDevKey, appStoreId }));
  void send(() =>
    tikTok.start({
      appId: isIphone ? appStoreId : androidPackage,
      tikTokAppId: appId,
      secret,
      debug: isDev,
    }),
  );
  // If the connection type can't be read, `send` drops the error and the attribute stays unset.
  void send(async () => crashlyticsLog('', { connection: await connectionType() }));
};
