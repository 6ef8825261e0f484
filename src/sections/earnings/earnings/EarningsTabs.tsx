import { StyleSheet } from 'react-native';
import { Row } from '@/ui/layout/Row';
import { Tab } from '@/ui/touchables/Tab';
import { EARNINGS_TABS, type EarningsTab } from './periods';

interface EarningsTabsProps {
  current: EarningsTab;
  onTabPress: (tab: EarningsTab) => void;
}

export const EarningsTabs = ({ current, onTabPress }: EarningsTabsProps) => (
  <Row role="tablist" style={styles.tabs}>
    {EARNINGS_TABS.map((tab) => (
      <Tab key={tab} name={tab} selected={tab === current} onPress={onTabPress} />
    ))}
  </Row>
);

const styles = StyleSheet.create({ tabs: { paddingTop: 12 } });
