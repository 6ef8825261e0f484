import { useEffect, useState } from 'react';
import { store } from '@/platform/store';

const TOS_AGREE = 'tosAgree';

/** The box under the terms, which this device remembers until the person signs out. */
export const useTerms = () => {
  /** Open until it has been read; nothing is written before. */
  const [agreed, setAgreed] = useState<boolean>();
  useEffect(() => {
    store.getItem(TOS_AGREE).then(
      (stored) => setAgreed((current) => current ?? stored === '1'),
      () => setAgreed((current) => current ?? false),
    );
  }, []);
  useEffect(() => {
    if (agreed !== undefined) void store.setItem(TOS_AGREE, agreed ? '1' : '0');
  }, [agreed]);
  return [agreed ?? false, setAgreed] as const;
};
