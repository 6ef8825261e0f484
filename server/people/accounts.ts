import { randomUUID } from 'node:crypto';
import { cancelComingVisits } from '../bookings/cancellations';
import { isHostOf } from '../bookings/states';
import type { Records } from '../records';
import { RefusedError } from '../refusal';
import { newPerson } from './newPerson';
import type { PersonRecord } from './records';

/** The address as accounts keep it. */
const plainEmail = (email: string) => email.trim().toLowerCase();

export const personOfEmail = ({ people }: Records, email: string) =>
  people.find((person) => person.email === plainEmail(email));

/** The address as accounts keep it; one that another account has is refused. */
export const freeEmail = (marketplace: Records, email: string, owner?: PersonRecord) => {
  const address = plainEmail(email);
  if (!/^\S+@\S+$/.test(address)) throw new RefusedError('Email is invalid');
  const holder = personOfEmail(marketplace, address);
  if (holder && holder !== owner) throw new RefusedError('Email has already been taken');
  return address;
};

export const signUp = (
  marketplace: Records,
  { email, ...known }: Pick<PersonRecord, 'email' | 'firstname' | 'lastname'> & Partial<PersonRecord>,
) => {
  const person = newPerson({
    ...known,
    id: marketplace.newId(),
    createdAt: marketplace.now().toISOString(),
    email: freeEmail(marketplace, email),
  });
  marketplace.people.push(person);
  return person;
};

/** The person behind an account of another service, who joins with the first sign-in. */
export const personOfProvider = (
  marketplace: Records,
  { email, name, uuid }: { email: string; name?: string | null; uuid?: string | null },
) => {
  const [firstname = '', ...rest] = (name ?? '').split(' ');
  return (
    personOfEmail(marketplace, email) ??
    signUp(marketplace, {
      email,
      emailVerified: true,
      firstname,
      lastname: rest.join(' '),
      ...(uuid && { uuid }),
    })
  );
};

/** Ends the account with its sessions and offers. Others' visits, reviews and messages still name someone. */
export const closeAccount = (marketplace: Records, person: PersonRecord) => {
  const { id, createdAt } = person;
  const { spots, dogs } = marketplace;
  for (const spot of spots) if (spot.hostId === id) spot.live = false;
  for (const dog of dogs.filter(({ ownerId }) => ownerId === id)) dogs.splice(dogs.indexOf(dog), 1);
  cancelComingVisits(marketplace, (visit) => isHostOf(marketplace, id, visit));
  const email = `closed-${randomUUID()}`;
  Object.assign(person, newPerson({ id, createdAt, email, firstname: 'Former', lastname: 'member' }));
};
