import type { useOneAtATime } from '@/data/client/useOneAtATime';
import type { Visit } from '@/data/operations/records';
import type { ReviewDraft } from './reviewDraft';

/** What every step of the wizard gets. */
export interface ReviewStepProps {
  reservation: Visit;
  draft: ReviewDraft;
  /** Of the submission. */
  lock: ReturnType<typeof useOneAtATime>;
  /** The review isn't handed in while a picture is on its way into it, which may take longer than its step. */
  uploads: ReturnType<typeof useOneAtATime>;
}
