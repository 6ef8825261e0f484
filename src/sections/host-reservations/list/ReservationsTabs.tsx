import { StyleSheet } from 'react-native';
import { Row } from '@/ui/layout/Row';
import { Tab } from '@/ui/touchables/Tab';
import { type ReservationsTab, TABS } from './reservationFilter';

interface ReservationsTabsProps {
  current: ReservationsTab;
  onTabPress: (tab: ReservationsTab) => void;
  show: boolean;
}

export const ReservationsTabs = ({ current, onTabPress, show }: ReservationsTabsProps) =>
  show && (
    <Row role="tablist" style={styles.tabs}>
      {TABS.map((tab) => (
        <Tab key={tab} name={tab} selected={tab === current} onPress={onTabPress} />
      ))}
    </Row>
  );

const styles = StyleSheet.create({ tabs: { paddingHorizontal: 16, paddingBottom: 8 } });
