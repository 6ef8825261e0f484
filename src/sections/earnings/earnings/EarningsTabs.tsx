/*
 * Draws the tabs of EARNINGS_TABS and hands each press to the owner, which holds the current tab;
 * no state is kept here.
 */
import { StyleSheet } from 'react-native';
import { Tabs } from '@/ui/touchables/Tab';
import { EARNINGS_TABS, type EarningsTab } from './periods';

interface EarningsTabsProps {
  current: EarningsTab;
  onTabPress: (tab: EarningsTab) => void;
}

export const EarningsTabs = ({ current, onTabPress }: EarningsTabsProps) => (
  <Tabs names={EARNINGS_TABS} current={current} onPress={onTabPress} style={styles.tabs} />
);

const styles = StyleSheet.create({ tabs: { paddingTop: 12 } });
