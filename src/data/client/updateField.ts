import { cache } from './cache';

/** Changes one field of a cached object, wherever it shows, without asking the server. */
export const updateField = (object: object, field: string, value: unknown) => {
  const id = cache.identify({ ...object });
  // Without an id `modify` would change the root query.
  if (id) cache.modify({ id, fields: { [field]: () => value } });
};
