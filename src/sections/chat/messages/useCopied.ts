import { useEffect, useState } from 'react';
import { attempt } from '@/data/analytics/attempt';
import { copyText } from '@/platform/clipboard';

/** Copies a text, and tells for three seconds that it did. */
export const useCopied = (text: string | null) => {
  const [copied, setCopied] = useState(false);
  useEffect(() => {
    if (!copied) return;
    const timer = setTimeout(() => setCopied(false), 3000);
    return () => clearTimeout(timer);
  }, [copied]);
  return { copied, copy: async () => setCopied(await attempt(() => copyText(text ?? ''))) };
};
