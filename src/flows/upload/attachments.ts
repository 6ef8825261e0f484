/*
 * Attaches uploaded files to users, dogs, spots and chat messages by their file names. The content
 * itself has to be on the server's side already; these calls only tie a name to a record. Dogs and
 * spots go through `assignUpload`, users and messages through `createPhoto`. After a change to a
 * user, dog or spot, its query is fetched again so that the screens show the new file.
 */
import { useMutation } from '@apollo/client/react';
import { graphqlErrorString } from '@/data/client/errors';
import { graphqlClient } from '@/data/client/graphqlClient';
import { answerOrFind } from '@/data/client/lostAnswers';
import { readNow } from '@/data/client/readNow';
import { refetch, type RefetchTarget } from '@/data/client/refetch';
import { GET_USER } from '@/data/operations/people/currentUser';
import { GET_DOG } from '@/data/operations/dogs/dogs';
import { GET_SPOT } from '@/data/operations/spots/spots';
import { Parent, UploadKind } from '@/data/schema/enumerations';
import { graphql, type VariablesOf } from '@/data/schema/graphql';

interface Photo {
  fileName: string;
}

const CREATE_PHOTO = graphql(`
  mutation createPhoto($photableId: ID!, $photableType: String!, $fileName: String!, $ordinal: Int) {
    createPhoto(
      photableId: $photableId, photableType: $photableType, filename: $fileName, ordinal: $ordinal
    ) {
      id image imageAws ordinal
    }
  }
`);

/**
 * The answer's type depends on what the file became, so each possible type has a fragment with its
 * own fields.
 */
const ASSIGN_UPLOAD = graphql(`
  mutation assignUpload(
    $parentType: Parent!, $parentId: ID!, $uploadType: UploadKind, $ordinal: Int, $fileName: String!
  ) {
    assignUpload(
      parentType: $parentType, parentId: $parentId, uploadType: $uploadType, ordinal: $ordinal,
      filename: $fileName
    ) {
      ... on Photo { id image imageAws ordinal }
      ... on UploadedFile { id uploadedFile ordinal }
      ... on User { id }
    }
  }
`);

/**
 * For components that show the state of the request themselves. Unlike `updateUserPhoto`, it reads
 * no record again.
 */
export const useCreatePhoto = () => {
  const [createPhoto, { loading, error }] = useMutation(CREATE_PHOTO);
  return { createPhoto, loading, error: graphqlErrorString(error) };
};

/** Makes a photo of an uploaded file, and adds it to its record. */
export const addPhoto = (variables: VariablesOf<typeof CREATE_PHOTO>) =>
  graphqlClient.mutate({ mutation: CREATE_PHOTO, variables });

/** Done when the record with its new file has been read again. */
const assignUpload = async (variables: VariablesOf<typeof ASSIGN_UPLOAD>, record: RefetchTarget) => {
  // If this throws, the refetch is skipped and the caller gets the error.
  const { data } = await graphqlClient.mutate({ mutation: ASSIGN_UPLOAD, variables });
  await refetch([record]);
  return data?.assignUpload;
};

export const updateUserPhoto = async ({ fileName }: Photo, userId: string) => {
  // Has to be read before the sending, because the refetch in `send` replaces the user in the
  // cache.
  const before = graphqlClient.readQuery({ query: GET_USER })?.me;
  const send = async () => {
    const { data } = await addPhoto({ photableId: userId, photableType: 'User', fileName });
    await refetch([GET_USER]);
    return data?.createPhoto;
  };
  // For a sending whose answer got lost: an avatar other than the one before shows that the photo
  // did arrive.
  const look = async () => (await readNow(GET_USER)).avatar !== before?.avatar;
  await answerOrFind(send(), { look, readAgain: [GET_USER] });
};

/**
 * The variables have to equal those of the screens' own query, as the cache keeps a result per set
 * of variables.
 */
const dog = (id: string) => ({ query: GET_DOG, variables: { id } });

export const updateDogPhoto = ({ fileName }: Photo, dogId: string) =>
  assignUpload(
    { parentId: dogId, parentType: Parent.Dog, fileName, uploadType: UploadKind.Photo },
    dog(dogId),
  );

/**
 * Documents carry their name in `name`, where photos have `fileName`.
 */
export const updateDogFiles = ({ name }: { name: string }, dogId: string) =>
  assignUpload(
    { parentId: dogId, parentType: Parent.Dog, fileName: name, uploadType: UploadKind.File },
    dog(dogId),
  );

export const updateSpotPhoto = ({ fileName }: Photo, spotId: string) =>
  assignUpload(
    { parentId: spotId, parentType: Parent.Spot, fileName, uploadType: UploadKind.Photo },
    { query: GET_SPOT, variables: { id: spotId } },
  );

/**
 * Reads nothing again, so showing the photo in the chat is up to the caller.
 */
export const addChatPhoto = ({ fileName }: Photo, messageId: string) =>
  addPhoto({ photableId: messageId, photableType: 'Message', fileName });
