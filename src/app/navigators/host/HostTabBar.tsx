/*
 * Gives the shared tab bar the host's icons, keyed by the names of the tabs, and the width of a
 * cell.
 */
import { StyleSheet } from 'react-native';
import { Icons } from '@/icons/Icons';
import { TabBar, type TabBarProps } from '../TabBar';

const ICONS = {
  Home: Icons.HomeIcon,
  Chat: Icons.ChatBubbleOutlineIcon,
  Reservations: Icons.CalendarClockIcon,
  Settings: Icons.SettingsGearIcon,
};

export const HostTabBar = ({ state, navigation }: TabBarProps) => (
  <TabBar state={state} navigation={navigation} icons={ICONS} cellStyle={styles.cell} />
);

/**
 * Four tabs at 25% fill the row; a fifth would need 20%.
 */
const styles = StyleSheet.create({
  cell: { width: '25%' },
});
