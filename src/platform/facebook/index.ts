import { AEMReporterIOS, AppEventsLogger, Settings } from 'react-native-fbsdk-next';
import type { Facebook } from './types';

export const facebook: Facebook = {
  start: (appId) => {
    Settings.setAppID(appId);
    Settings.initializeSDK();
  },
  setAdvertiserTracking: async (enabled) => {
    await Settings.setAdvertiserTrackingEnabled(enabled);
  },
  logEvent: (name, id) => {
    const event = name === 'Lead' ? name : AppEventsLogger.AppEvents[name];
    const parameters = { _eventID: id };
    AppEventsLogger.logEvent(event, parameters);
    AEMReporterIOS.logAEMEvent(event, 0, 'USD', parameters);
  },
};
