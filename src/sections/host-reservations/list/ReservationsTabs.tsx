/*
 * Draws the tabs in the order of TABS and reports the pressed one to the parent, which holds the
 * selection. With `show` false nothing is drawn.
 */
import { StyleSheet } from 'react-native';
import { Tabs } from '@/ui/touchables/Tab';
import { type ReservationsTab, TABS } from './reservationFilter';

interface ReservationsTabsProps {
  current: ReservationsTab;
  onTabPress: (tab: ReservationsTab) => void;
  show: boolean;
}

export const ReservationsTabs = ({ current, onTabPress, show }: ReservationsTabsProps) =>
  show && <Tabs names={TABS} current={current} onPress={onTabPress} style={styles.tabs} />;

const styles = StyleSheet.create({ tabs: { paddingHorizontal: 16, paddingBottom: 8 } });
