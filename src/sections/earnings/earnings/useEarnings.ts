/*
 * Joins the tab, the calendar's month and four requests into one state for the screen. The tab is
 * local but the month is shared with the calendar, and the two together give the range that is
 * asked for.
 */
import { useEffect, useState } from 'react';
import { attempt } from '@/data/analytics/attempt';
import {
  useGetEarnings,
  useGetPayouts,
  useGetTotalEarnings,
  usePayoutAccount,
} from '@/data/operations/earnings/hostEarnings';
import { today } from '@/data/rules/days';
import { selectMonth, useCalendar } from '@/sections/host-calendar/calendarView';
import { type EarningsTab, periodOf } from './periods';

/** The period on show, whose month is that of the calendar, and what was earned in it. */
export const useEarnings = () => {
  const [tab, setTab] = useState<EarningsTab>('Monthly');
  const viewMonth = useCalendar('viewMonth');
  // Resets the shared month on entry, so that the earnings open at the present, and on leaving, so
  // that a past month chosen here doesn't linger in the calendar.
  useEffect(() => {
    selectMonth(today());
    return () => selectMonth(today());
  }, []);

  const changeTab = (next: EarningsTab) => {
    // Pressing the current tab again must not throw away the chosen month.
    if (next === tab) return;
    selectMonth(today());
    setTab(next);
  };

  const { payouts, ...payoutsRequest } = useGetPayouts();
  const { user: account, ...accountRequest } = usePayoutAccount();
  const { totalEarnings, ...totalRequest } = useGetTotalEarnings();
  // A day in February 2024 asks for 2024-02-01 to 2024-02-29 on 'Monthly'; 'All time' passes no
  // arguments.
  const { guestEarnings, ...periodRequest } = useGetEarnings(...periodOf(tab, viewMonth));
  const failed = [payoutsRequest, accountRequest, totalRequest, periodRequest].filter(({ error }) => error);

  return {
    tab,
    changeTab,
    viewMonth,
    totalEarnings,
    guestEarnings,
    payoutsCount: payouts?.metadata.totalCount ?? 0,
    payoutsFailed: !!payoutsRequest.error,
    payoutEnabled: !!account?.payoutEnabled,
    loading: payoutsRequest.loading || totalRequest.loading || periodRequest.loading,
    failed: failed.length > 0,
    // Repeats just the requests that failed, without one waiting for another.
    tryAgain: () => failed.forEach(({ refetch }) => void attempt(() => refetch())),
  };
};
