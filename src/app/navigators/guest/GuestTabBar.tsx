/*
 * Gives the shared `TabBar` the icons and cell width of guest mode. The keys of `ICONS` must match
 * the route names in `GuestTabsNavigator`, Playmates included, though that tab isn't there for
 * everyone.
 */
import { StyleSheet } from 'react-native';
import { Icons } from '@/icons/Icons';
import { TabBar, type TabBarProps } from '../TabBar';

const ICONS = {
  Explore: Icons.SearchIcon,
  Chat: Icons.ChatBubbleOutlineIcon,
  Visits: Icons.CalendarCheckIcon,
  Playmates: Icons.DogsPadIcon,
  Account: Icons.PersonOutlineIcon,
};

export const GuestTabBar = ({ state, navigation }: TabBarProps) => (
  <TabBar state={state} navigation={navigation} icons={ICONS} cellStyle={styles.cell} />
);

const styles = StyleSheet.create({
  cell: { width: 62 },
});
