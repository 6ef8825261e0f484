/*
 * Tells what share of the guests found the spot as clean as expected; only null or undefined
 * counts as no data, so 0 still shows as "0% of guests".
 */
import { RegularP } from '@/ui/text/variants';
import { GuestsShare } from './GuestsShare';
import { SpotSection } from './SpotSection';

export const CleanlinessSection = ({ percentage }: { percentage?: number | null }) => (
  <SpotSection title="Cleanliness">
    {percentage == null ? (
      <RegularP>We have no data about cleanliness to display just yet</RegularP>
    ) : (
      <GuestsShare percentage={percentage}>
        said this spot was as clean as expected during their visit.
      </GuestsShare>
    )}
  </SpotSection>
);
