import { graphqlClient } from '@/data/client/graphqlClient';
import type { Parent, UploadKind } from '@/data/schema/enumerations';
import { graphql } from '@/data/schema/graphql';
import type { UploadableFile } from './uploadFile';

const SIGNED_URL = graphql(`
  query signedUrl(
    $fileName: String, $uploadType: UploadKind, $contentType: String, $parentType: Parent,
    $parentId: ID
  ) {
    signedUrl(
      fileName: $fileName, contentType: $contentType, parentId: $parentId, parentType: $parentType,
      uploadType: $uploadType
    )
  }
`);

/** The address that takes the file's content for that record. */
export const getSignAwsUrl = async (
  { name, fileName, type }: UploadableFile,
  parentId: string | null,
  parentType: Parent,
  uploadType: UploadKind,
) => {
  const { data } = await graphqlClient.query({
    query: SIGNED_URL,
    variables: { fileName: name || fileName, contentType: type, parentId, parentType, uploadType },
    // An address serves one file: another one of the same name would take its place.
    fetchPolicy: 'no-cache',
    context: { queryDeduplication: false },
  });
  if (!data?.signedUrl) throw new Error('The server takes no files at the moment.');
  return data.signedUrl;
};
