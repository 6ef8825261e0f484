import { showAlert } from '@/platform/alert';
import { links } from '@/platform/links';
import { crashlyticsError } from '../analytics/crashReports';

/** Opens this app's page of the system settings. */
export const openSettings = () => {
  links.openAppSettings().catch(crashlyticsError);
};

/** Says that the person has refused something, and leads to where that can be changed. */
export const refusedAccessAlert = (title: string, message: string) =>
  showAlert(title, message, [
    { text: 'Cancel', style: 'cancel' },
    { text: 'Open settings', onPress: openSettings },
  ]);
