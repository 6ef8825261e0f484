/*
 * Starts the app: globals come first, and the splash is kept before fonts start loading and the
 * root component is registered.
 */
import '@/platform/globals';
import { registerRootComponent } from 'expo';
import { App } from '@/app/App';
import { listenToNotifications } from '@/app/push/listenToNotifications';
import { loadFonts } from '@/platform/fonts';
import { splash } from '@/platform/splash';

if (__DEV__) require('@/app/development/expectedWarnings');

splash.keep();
listenToNotifications();
void loadFonts();
registerRootComponent(App);
