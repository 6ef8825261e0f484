import { type ComponentType, createContext, type PropsWithChildren, useContext, useState } from 'react';
import { useWasPresent } from '@/ui/sheet/useWasPresent';

export interface RecordSheetProps<Shown> {
  /** The sheet is open while there is one. */
  record: Shown | undefined;
  onClose: () => void;
}

/** Gives an app-wide sheet's provider, and the hook for the function that opens the sheet with a record. */
export const createSheetProvider = <Shown extends object>(Sheet: ComponentType<RecordSheetProps<Shown>>) => {
  const OpenContext = createContext<(record: Shown) => void>(() => undefined);

  const Provider = ({ children }: PropsWithChildren) => {
    const [record, setRecord] = useState<Shown>();
    const wasOpened = useWasPresent(Boolean(record));
    return (
      <OpenContext value={setRecord}>
        {children}
        {wasOpened && <Sheet record={record} onClose={() => setRecord(undefined)} />}
      </OpenContext>
    );
  };

  return [Provider, () => useContext(OpenContext)] as const;
};
