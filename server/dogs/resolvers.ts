/*
 * Answers the GraphQL fields for dogs: reading, creating, changing, deleting and swiping them.
 * Changes to an existing dog go through ownDog, which refuses a dog of somebody else, and are made
 * on the record itself. The fields under User and Dog build what records don't hold, such as the
 * owner from its id and the place of a photo from its index.
 */
import { arranged, type ListItem } from '../arranged';
import { type Context, signedIn } from '../context';
import type { PersonRecord } from '../people/records';
import { find, RefusedError } from '../refusal';
import { newDog } from './newDog';
import { ownDog, playmates, swipe } from './playmates';
import type { DogProfile, DogRecord } from './records';

const DATES = [
  'birthAt',
  'bordatellaNextDueAt',
  'dhppNextDueAt',
  'leptospirosisNextDueAt',
  'rabiesNextDueAt',
] as const;

const checkName = (name: string | null | undefined) => {
  if (!name) throw new RefusedError('Name can’t be blank');
};

const updateDog = (
  _: unknown,
  {
    id,
    photos,
    files,
    ...changes
  }: Partial<DogProfile> & { id: string; photos?: ListItem[] | null; files?: ListItem[] | null },
  context: Context,
) => {
  const dog = ownDog(context, id);
  // A name that isn't sent stays as it is, while one sent as null or empty is refused.
  if ('name' in changes) checkName(changes.name);
  // Clients send an instant for a date; its day counts.
  for (const field of DATES) if (changes[field]) changes[field] = changes[field].slice(0, 10);
  // Object.assign passes over null and undefined, so a list that isn't sent is kept, while an
  // empty one still goes to arranged. Both lists are worked out before anything is assigned, so an
  // error there leaves these fields unchanged.
  return Object.assign(
    dog,
    changes,
    photos && { photos: arranged(dog.photos, photos) },
    files && { files: arranged(dog.files, files) },
  );
};

export const dogResolvers = {
  Query: {
    dog: (_: unknown, { id }: { id: string }, { marketplace }: Context) => find(marketplace.dogs, id, 'Dog'),
    playmates,
  },

  Mutation: {
    createDog: (_: unknown, { name }: { name: string }, context: Context) => {
      const { marketplace } = context;
      const { id: ownerId } = signedIn(context);
      // Checked before newId is called, so a refused name uses up no id.
      checkName(name);
      const dog = newDog({ id: marketplace.newId(), ownerId, name });
      marketplace.dogs.push(dog);
      return dog;
    },
    updateDog,
    deleteDog: (_: unknown, { id }: { id: string }, context: Context) => {
      const dog = ownDog(context, id);
      const { dogs } = context.marketplace;
      // This needs the very object from the list: for a copy, indexOf would give -1 and splice
      // would take out the last dog.
      dogs.splice(dogs.indexOf(dog), 1);
      return dog;
    },
    swipeLeft: swipe(false),
    swipeRight: swipe(true),
  },

  User: {
    dogs: ({ id }: PersonRecord, _: unknown, { marketplace }: Context) =>
      marketplace.dogs.filter(({ ownerId }) => ownerId === id),
  },

  Dog: {
    owner: ({ ownerId }: DogRecord, _: unknown, { marketplace }: Context) =>
      find(marketplace.people, ownerId),
    // The order of the stored list is the only source of ordinal, which counts from 0. Records
    // keep no time of change, so updatedAt repeats createdAt.
    photos: ({ photos, ownerId }: DogRecord, _: unknown, { marketplace }: Context) =>
      photos.map((photo, ordinal) => ({
        ...photo,
        ordinal,
        updatedAt: photo.createdAt,
        providedById: ownerId,
        providedBy: find(marketplace.people, ownerId),
      })),
    files: ({ files }: DogRecord) =>
      files.map((file, ordinal) => ({ ...file, ordinal, updatedAt: file.createdAt })),
  },
};
