import { initGraphQLTada } from 'gql.tada';
import type { UploadFile } from '../client/transport/uploadFile';
import type { introspection } from './introspection';

/** Declares a document; its variables and result are typed from `schema.graphql`. */
export const graphql = initGraphQLTada<{
  introspection: introspection;
  disableMasking: true;
  scalars: {
    ISO8601DateTime: string;
    ISO8601Date: string;
    JSON: unknown;
    Flags: Record<string, boolean | null>;
    /** Conversations of other ages hold other keys. */
    ChatAttributes: { spots_ids?: string[]; users_ids?: string[]; users?: string[]; unique_name?: string };
    Upload: UploadFile;
  };
}>();

export type { FragmentOf, ResultOf, VariablesOf } from 'gql.tada';
