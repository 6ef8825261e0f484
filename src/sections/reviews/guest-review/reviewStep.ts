import type { Visit } from '@/app/routes/records';
import type { ReviewDraft } from './reviewDraft';

/** What every step of the wizard gets. */
export interface ReviewStepProps {
  reservation: Visit;
  draft: ReviewDraft;
}
