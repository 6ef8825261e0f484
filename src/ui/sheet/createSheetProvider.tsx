import {
  type ComponentType,
  createContext,
  type PropsWithChildren,
  useContext,
  useEffect,
  useState,
} from 'react';
import { graphqlClient } from '@/data/client/graphqlClient';
import { useWasPresent } from './useWasPresent';

export interface RecordSheetProps<Shown> {
  /** The sheet is open while there is one. */
  record: Shown | undefined;
  onClose: () => void;
}

/** The record on show or, while the sheet slides out, the one that it showed. */
export const useLastRecord = <Shown extends object>(record: Shown | undefined) => {
  const [last, setLast] = useState(record);
  if (record && record !== last) setLast(record);
  return record ?? last;
};

/** Gives an app-wide sheet's provider, and the hook for the function that opens the sheet with a record. */
export const createSheetProvider = <Shown extends object>(Sheet: ComponentType<RecordSheetProps<Shown>>) => {
  const OpenContext = createContext<(record: Shown) => void>(() => undefined);

  const Provider = ({ children }: PropsWithChildren) => {
    const [record, setRecord] = useState<Shown>();
    const wasOpened = useWasPresent(Boolean(record));
    // No screen takes the sheet with it when its person goes.
    useEffect(() => graphqlClient.onClearStore(async () => setRecord(undefined)), []);
    return (
      <OpenContext value={setRecord}>
        {children}
        {wasOpened && <Sheet record={record} onClose={() => setRecord(undefined)} />}
      </OpenContext>
    );
  };

  return [Provider, () => useContext(OpenContext)] as const;
};
