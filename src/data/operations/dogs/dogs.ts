/*
 * Reads, creates, changes and removes dogs and keeps cached data in step with the server. Each
 * mutation hands its helper an entry of `READ_AGAIN`: the user when a dog is added or removed,
 * since the user holds the list of dogs, and the dog itself when it changes. Adding and removing
 * wait for that read before their promise resolves, while a change waits only if the caller asks.
 * Errors come out as text.
 */
import { skipToken } from '@apollo/client/react';
import { graphqlErrorString } from '@/data/client/errors';
import { useQuery } from '@/data/client/graphqlClient';
import { useRefetchingMutation } from '@/data/client/refetch';
import { keepSent } from '@/data/client/updateField';
import { useTracedMutation } from '@/data/client/useTracedMutation';
import { PHOTO_FRAGMENT, UPLOADED_FILES_FRAGMENT } from '@/data/schema/fragments';
import { graphql, type ResultOf } from '@/data/schema/graphql';
import { tellsUser } from '../people/currentUser';
import { READ_AGAIN } from '../readAgain';

const CREATE_DOG = graphql(`
  mutation createDog($name: String!) {
    createDog(name: $name) { id name }
  }
`);

const DELETE_DOG = graphql(`
  mutation deleteDog($id: ID!) {
    deleteDog(id: $id) { id name }
  }
`);

/**
 * Only `id` is required. A field left out stays as it is, while an explicit null is stored: `{ id:
 * '1', neutered: null }` touches `neutered` alone. The reply holds just id and name, so it can't
 * bring the other changed fields into the cache.
 */
const UPDATE_DOG = graphql(`
  mutation updateDog(
    $id: ID!, $name: String, $about: String, $birthAt: ISO8601Date, $weight: Float,
    $neutered: Boolean, $gender: Gender, $breeds: [String], $favoriteActivities: [String],
    $hideFromPlaymates: Boolean, $currentlyFleaPreventative: Boolean,
    $bordatellaNextDueAt: ISO8601Date, $dhppNextDueAt: ISO8601Date,
    $leptospirosisNextDueAt: ISO8601Date, $rabiesNextDueAt: ISO8601Date,
    $dominancePreference: DominancePreference, $energyLevel: EnergyLevel,
    $socializationLevel: SocializationLevel, $trainingLevel: TrainingLevel, $playstyleComment: String,
    $reactiveComment: String, $photos: [PhotoInputObject!], $files: [FileInputObject!]
  ) {
    updateDog(
      id: $id, name: $name, about: $about, birthAt: $birthAt, weight: $weight, neutered: $neutered,
      gender: $gender, breeds: $breeds, favoriteActivities: $favoriteActivities,
      hideFromPlaymates: $hideFromPlaymates, currentlyFleaPreventative: $currentlyFleaPreventative,
      bordatellaNextDueAt: $bordatellaNextDueAt, dhppNextDueAt: $dhppNextDueAt,
      leptospirosisNextDueAt: $leptospirosisNextDueAt, rabiesNextDueAt: $rabiesNextDueAt,
      dominancePreference: $dominancePreference, energyLevel: $energyLevel,
      socializationLevel: $socializationLevel, trainingLevel: $trainingLevel,
      playstyleComment: $playstyleComment, reactiveComment: $reactiveComment, photos: $photos,
      files: $files
    ) {
      id name
    }
  }
`);

/**
 * A fragment spread in the query also has to be in the list at the end, which supplies its
 * definition.
 */
export const GET_DOG = graphql(
  `
    query getDog($id: ID!) {
      dog(id: $id) {
        id about birthAt bordatellaNextDueAt breeds currentlyFleaPreventative dhppNextDueAt
        dominancePreference energyLevel favoriteActivities
        files { ...UploadedFile }
        gender hideFromPlaymates leptospirosisNextDueAt name neutered
        owner { id }
        photos { ...Photo }
        playstyleComment rabiesNextDueAt reactiveComment socializationLevel trainingLevel weight
      }
    }
  `,
  [UPLOADED_FILES_FRAGMENT, PHOTO_FRAGMENT],
);

/**
 * Derived from the query, so a field added to or removed from GET_DOG changes this type as well.
 */
export type DogRecord = NonNullable<ResultOf<typeof GET_DOG>['dog']>;

export const useGetDog = (id: string | null | undefined) => {
  // Null, undefined and an empty id all skip the query, which leaves `dog` undefined without
  // loading.
  const { data, loading, error, refetch } = useQuery(GET_DOG, id ? { variables: { id } } : skipToken);
  return { dog: data?.dog ?? undefined, loading, error: graphqlErrorString(error), refetch };
};

export const useCreateDog = () => {
  // The reply describes the new dog but not the user's list. Waiting for the user to be read again
  // means the dog is in that list when `createDog` resolves.
  const [createDog, { loading, error }] = useRefetchingMutation(CREATE_DOG, READ_AGAIN.user, {
    wait: true,
  });
  return { createDog, loading, error: graphqlErrorString(error) };
};

/** With `wait` a change is done when the dog has been read again. */
export const useUpdateDog = (options?: { wait: boolean }) => {
  // `update` stands after the spread, so options can't replace it. `keepSent` makes a sent weight
  // of 12.5 show at once, although the reply doesn't contain it and the later read may fail.
  const [updateDog, { loading, error }] = useRefetchingMutation(UPDATE_DOG, READ_AGAIN.dog, {
    ...options,
    update: keepSent,
  });
  return { updateDog, loading, error: graphqlErrorString(error) };
};

/**
 * True once the user's list is there and lacks the removed id. For id '1', a list of 1 and 2 gives
 * false, while a list of 2 alone or an empty one gives true. A missing list gives false, since it
 * proves nothing.
 */
const isGone = tellsUser<{ id: string }>(({ dogs }, { id }) => !!dogs?.every((dog) => dog.id !== id));

export const useDeleteDog = () => {
  // `isGone` goes along because the reply names the removed dog without showing the list it was
  // in; whether the removal has arrived can only be seen from the user.
  const [deleteDog, { loading, error }] = useTracedMutation(DELETE_DOG, READ_AGAIN.user, isGone, {
    isRemoval: true,
    wait: true,
  });
  return { deleteDog, loading, error: graphqlErrorString(error) };
};
