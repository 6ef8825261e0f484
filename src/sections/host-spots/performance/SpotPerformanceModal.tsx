/*
 * Explains what makes a top spot and links to a guide for hosts. The owner holds the present flag;
 * this sheet can only ask to be closed, through onClose.
 */
import { HELP_CENTER_URL } from '@/data/client/externalPages';
import { openOutside } from '@/data/device/openOutside';
import type { SheetProps } from '@/ui/sheet/CommonModal';
import { InfoSheet } from '@/ui/sheet/InfoSheet';
import { RegularP } from '@/ui/text/variants';

const GREAT_HOST_URL = `${HELP_CENTER_URL}/category/54-how-to-be-a-great-host`;

export const SpotPerformanceModal = ({ present, onClose }: SheetProps) => {
  // Closes the sheet before the guide opens, so a host who returns to the app finds the
  // performance screen and not this explanation.
  const openGuide = () => {
    onClose();
    openOutside(GREAT_HOST_URL);
  };
  return (
    <InfoSheet
      title="Top spots"
      present={present}
      onClose={onClose}
      text="Top Spots are the top 5% of spots. To get the Top Spot badge, you need to have 1.2 repeat rate with 10 unique guests in the last 365 days."
    >
      <RegularP margin={{ bottom: 24 }}>
        To become a Top Spot, learn more about providing a great experience to guests{' '}
        <RegularP color="primaryGreen500" onPress={openGuide}>
          here
        </RegularP>
        .
      </RegularP>
    </InfoSheet>
  );
};
