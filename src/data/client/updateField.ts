import { cache } from './cache';

/** Changes one field of a cached object, wherever it shows, without asking the server. */
export const updateField = (object: object, field: string, value: unknown) => {
  const id = cache.identify({ ...object });
  // Without an id `modify` would change the root query.
  if (id) cache.modify({ id, fields: { [field]: () => value } });
};

const isListOfRecords = (value: unknown) => Array.isArray(value) && typeof value[0] === 'object';

/**
 * For a mutation's `update`: keeps what was sent and isn't in the answer. Who opens a form before the record has been
 * read again would save the old value over it.
 */
export const keepSent = (
  _: unknown,
  { data }: { data?: object | null },
  { variables }: { variables?: object },
) => {
  const [record] = Object.values(data ?? {}) as (object | null)[];
  for (const [field, value] of Object.entries(variables ?? {}))
    if (record && !(field in record) && value !== undefined && !isListOfRecords(value))
      updateField(record, field, value);
};
