/*
 * Shows the question as a centred heading, split over two lines.
 */
import { SemiBoldM1 } from '@/ui/text/variants';

export const FirstHearTitle = () => (
  <SemiBoldM1 role="heading" align="center">
    {'How did you first hear\nabout Fennock?'}
  </SemiBoldM1>
);
