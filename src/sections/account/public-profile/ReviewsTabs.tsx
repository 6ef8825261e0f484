/*
 * Switches between reviews from guests and from hosts; the caller holds the current tab.
 */
import { Row } from '@/ui/layout/Row';
import { Tab } from '@/ui/touchables/Tab';
import type { ReviewsTab } from './publicProfile';

interface ReviewsTabsProps {
  currentTab: ReviewsTab;
  onTabPress: (tab: ReviewsTab) => void;
  show: boolean;
}

/**
 * When `show` is false that value itself is returned, and React draws nothing for it.
 */
export const ReviewsTabs = ({ currentTab, onTabPress, show }: ReviewsTabsProps) =>
  show && (
    <Row role="tablist" margin={{ bottom: 24 }}>
      <Tab
        name="from guests"
        selected={currentTab === 'fromGuests'}
        onPress={() => onTabPress('fromGuests')}
      />
      <Tab name="from hosts" selected={currentTab === 'fromHosts'} onPress={() => onTabPress('fromHosts')} />
    </Row>
  );
