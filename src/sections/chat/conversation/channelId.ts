type Id = string | number | null | undefined;

/** Stands for the conversation of two people until the server's id is known. */
export const channelUniqueName = (one: Id, other: Id) => {
  if (!one || !other) return 's-';
  return Number(one) <= Number(other) ? `s-${one}-${other}` : `s-${other}-${one}`;
};

export const isServersId = (sid: string) => sid.startsWith('CH');
