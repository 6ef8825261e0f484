import { GraphQLScalarType } from 'graphql';
import { RefusedError } from './refusal';

export const HOUR = 3_600_000;
export const DAY = 24 * HOUR;

export const dayOf = (date: Date) => date.toISOString().slice(0, 10);

/** Refuses a text that is no day of the calendar. */
export const checkedDay = (text: string) => {
  const day = Date.parse(text);
  if (Number.isNaN(day) || dayOf(new Date(day)) !== text) throw new RefusedError(`${text} is not a date.`);
  return text;
};

/** A day, alone or with a time. Clients send either for an instant, and for a day too. */
export const checkedDate = (value: unknown) => {
  const text = String(value);
  const [day = '', time] = text.split('T');
  checkedDay(day);
  if (time !== undefined && Number.isNaN(Date.parse(text))) throw new RefusedError(`${text} is not a date.`);
  return text;
};

export const dateScalars = Object.fromEntries(
  ['ISO8601Date', 'ISO8601DateTime'].map((name) => [
    name,
    new GraphQLScalarType({ name, parseValue: checkedDate }),
  ]),
);
