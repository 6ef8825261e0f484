import { crashlyticsError, crashlyticsLog } from '@/data/analytics/crashReports';
import { graphqlErrorError } from '@/data/client/errors';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import type { BlockRecord } from '../blockDays';

type Changed = BlockRecord | null | undefined;

/** The lock of a button that changes blocks. After a failure crash reports know what was sent. */
export const useChangeButton = (onDone: (block: Changed) => void) => {
  const { busy, run } = useOneAtATime();
  const send = (change: () => Promise<Changed>, description: string) =>
    void run(async () => {
      try {
        onDone(await change());
      } catch (error) {
        crashlyticsLog(description);
        crashlyticsError(graphqlErrorError(error));
        throw error;
      }
    });
  return { busy, send };
};
