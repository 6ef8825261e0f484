/*
 * Lays out the stack for the host's calendar as a table from route names to screens and headers.
 * The screens sit behind functions with a require, so a module loads when its function is first
 * called.
 */
import { backHeaderOptions, defaultScreenOptions } from '@/flows/headers/headerOptions';
import { calendarHeaderOptions } from '../../headers/featureHeaders';
import type { HostCalendarParams } from '../../routes/hostCalendar';
import { type RouteTable, Stack } from '../Stack';

const blockEditor = () =>
  require('@/sections/host-calendar/editor/CalendarAddBlockController').CalendarAddBlockController;

/**
 * HostNavigator has a route that is also named HostCalendar and holds this stack, so reaching the
 * first screen by name from outside takes both levels.
 */
const ROUTES: RouteTable<HostCalendarParams> = {
  HostCalendar: {
    screen: () => require('@/sections/host-calendar/screen/HostCalendarScreen').HostCalendarScreen,
    options: calendarHeaderOptions,
  },
  // One screen serves both: it edits the block that it is given.
  CalendarEditBlock: { screen: blockEditor, options: backHeaderOptions('Edit blocked time') },
  CalendarAddBlockController: { screen: blockEditor, options: backHeaderOptions('Add block time') },
};

export const HostCalendarNavigator = () => <Stack routes={ROUTES} screenOptions={defaultScreenOptions} />;
