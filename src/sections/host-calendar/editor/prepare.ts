import { crashlyticsLog } from '@/data/analytics/crashReports';
import type { Zone } from '@/data/rules/timeZone';
import { type BlockForm, isOneDay, preparedBlockForRequest } from './blockForm';

/** What is sent for a form; crash reports then know what the host had filled in. */
export const prepare = (form: BlockForm, tz: Zone) => {
  const isSimple = isOneDay(form);
  crashlyticsLog({
    callBy: isSimple ? 'select-repeat-step' : 'select-time-step',
    type: isSimple ? 'simple' : 'period',
    props: JSON.stringify(form),
    unitDateAndTime: form.startDay,
  });
  return preparedBlockForRequest(form, tz);
};
