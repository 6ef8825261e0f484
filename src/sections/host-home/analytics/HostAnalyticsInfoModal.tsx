/*
 * Explains one of the two analytics figures in a sheet. The flag picks both the title and the
 * text, and all other props go on to CommonModal unchanged, so whoever renders it decides when it
 * is open.
 */
import { CommonModal, ModalBody, type SheetProps } from '@/ui/sheet/CommonModal';
import { RegularP } from '@/ui/text/variants';

interface HostAnalyticsInfoModalProps extends SheetProps {
  isPageViews: boolean;
}

/** Says what a figure counts. */
export const HostAnalyticsInfoModal = ({ isPageViews, ...sheet }: HostAnalyticsInfoModalProps) => (
  <CommonModal {...sheet} title={isPageViews ? 'Spot pageviews' : 'Guest sources'}>
    <ModalBody>
      <RegularP>
        {isPageViews
          ? 'Pageviews is the count of the pageviews on this spot each month over the last twelve months. It includes mobile and web app pageviews.'
          : 'Guest sources are where the guests that visited your spot in the last 90 days first heard about Fennock. This data is user reported.'}
      </RegularP>
    </ModalBody>
  </CommonModal>
);
