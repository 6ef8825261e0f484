import { useState } from 'react';

/** The record on show or, while the sheet slides out, the one that it showed. */
export const useLastRecord = <Shown>(record: Shown | undefined) => {
  const [last, setLast] = useState(record);
  if (record && record !== last) setLast(record);
  return record ?? last;
};
