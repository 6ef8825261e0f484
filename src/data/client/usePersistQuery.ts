import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useEffect, useMemo } from 'react';
import { FastStore } from './fastStore';
import { useQuery } from './graphqlClient';
import type { STORED_ANSWERS } from './storageKeys';

/** A query whose last answer is kept on the device, and stands in until the next one is there. */
export const usePersistQuery = <Data extends object, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  options: useQuery.Options<Data, Variables>,
  key: (typeof STORED_ANSWERS)[number],
) => {
  const { data, ...state } = useQuery<Data, Variables>(query, options);
  useEffect(() => {
    if (data) FastStore.setRecord(key, data);
  }, [data, key]);

  const isMissing = !data;
  const stored = useMemo(() => (isMissing ? FastStore.getRecord<Data>(key) : undefined), [isMissing, key]);
  return { ...state, data: data ?? stored };
};
