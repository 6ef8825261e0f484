import { backHeaderOptions, defaultScreenOptions } from '@/flows/headers/headerOptions';
import { calendarHeaderOptions } from '../../headers/featureHeaders';
import { notBuiltYet } from '../../NotBuiltYetScreen';
import type { HostCalendarParams } from '../../routes';
import { type RouteTable, Stack } from '../Stack';

const ROUTES: RouteTable<HostCalendarParams> = {
  HostCalendar: { screen: notBuiltYet, options: calendarHeaderOptions },
  // One screen serves both: it edits the block that it is given.
  CalendarEditBlock: { screen: notBuiltYet, options: backHeaderOptions('Edit blocked time') },
  CalendarAddBlockController: { screen: notBuiltYet, options: backHeaderOptions('Add block time') },
};

export const HostCalendarNavigator = () => <Stack routes={ROUTES} screenOptions={defaultScreenOptions} />;
