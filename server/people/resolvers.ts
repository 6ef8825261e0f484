import type { Context } from '../schema';
import type { PersonRecord } from './records';

export const peopleResolvers = {
  Query: {
    me: (_: unknown, __: unknown, { viewer }: Context) => viewer,
  },
  User: {
    lastInitial: (person: PersonRecord) => person.lastname.charAt(0),
    nameAndInitial: (person: PersonRecord) => `${person.firstname} ${person.lastname.charAt(0)}.`,
  },
};
