/*
 * Sets up EarningsPicker once for months and once for years. They differ in how the days since the
 * account's creation are grouped, how a day is written and what counts as the same period.
 */
import { type Day, isSameMonth, isSameYear } from '@/data/rules/days';
import { EarningsPicker } from './EarningsPicker';
import { monthsSince, yearsSince } from './periods';

interface PickerProps {
  onModalHide: () => void;
}

/**
 * A day starts with its four-digit year, and a Set keeps the order of insertion, so the newest
 * year leads. From 2023-12-31 to 2024-03-31 this gives 2024 with three days, then 2023 with one.
 */
const monthsByYear = (created: Day) => {
  const months = monthsSince(created);
  const years = new Set(months.map((month) => month.slice(0, 4)));
  return [...years].map((year) => ({
    heading: year,
    days: months.filter((month) => month.startsWith(year)),
  }));
};

/**
 * A single group without a heading, as the days themselves stand for the years.
 */
const years = (created: Day) => [{ days: yearsSince(created) }];

export const PickerMonthEarningsModal = ({ onModalHide }: PickerProps) => (
  <EarningsPicker
    title="Monthly earnings"
    groupsSince={monthsByYear}
    format="MMM"
    columns={3}
    isSame={isSameMonth}
    onModalHide={onModalHide}
  />
);

export const PickerYearEarningsModal = ({ onModalHide }: PickerProps) => (
  <EarningsPicker
    title="Yearly earnings"
    groupsSince={years}
    format="YYYY"
    columns={1}
    isSame={isSameYear}
    onModalHide={onModalHide}
  />
);
