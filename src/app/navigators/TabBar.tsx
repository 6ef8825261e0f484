/*
 * Draws a row of tabs from the navigation's state, with an icon and a label for each route. A
 * press is first announced as an event, and the tab changes only if it isn't the focused one and
 * no listener has prevented it. Icons and the style of the cells come from the caller.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { memo } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useUnreadMessagesCount } from '@/data/operations/chat/UnreadMessagesProvider';
import type { Icon } from '@/icons/standardIcon';
import { Palette } from '@/palette';
import { pressedInARow } from '@/platform/early-presses';
import { os } from '@/platform/os';
import { iosShadowStyle } from '@/ui/styles/shadows';
import { MediumS2, RegularS2 } from '@/ui/text/variants';

export type TabBarProps = Pick<BottomTabBarProps, 'state' | 'navigation'>;

/**
 * `memo` compares props by identity, so these should be constants made outside of the component
 * that passes them. A new object at each render would draw the bar anew every time.
 */
interface LookOfTabs {
  /** By route name, which is also the tab's label. */
  icons: Record<string, Icon>;
  cellStyle: StyleProp<ViewStyle>;
}

/**
 * The bar under the tabs of both modes. A dot on "Chat" says that something is unread. The navigation draws its tabs
 * anew with each change on any screen.
 */
export const TabBar = memo(({ state, navigation, icons, cellStyle }: TabBarProps & LookOfTabs) => {
  // The bar grows by the inset: 56 high without one, 90 with an inset of 34. The cells are aligned
  // to the top, so the added room stays below the labels.
  const { bottom } = useSafeAreaInsets();
  const unread = useUnreadMessagesCount();

  return (
    <View role="tablist" style={[styles.bar, { height: 56 + bottom }]}>
      {state.routes.map(({ key, name }, index) => {
        const focused = state.index === index;
        const color = focused ? Palette.primaryGreen500 : Palette.mediumGray;
        // A route that has no icon in the table gets undefined here, and its cell is drawn without
        // one.
        const TabIcon = icons[name];
        const Label = focused ? MediumS2 : RegularS2;

        const open = () => {
          // Sent for the focused tab as well, so that its screen can respond, for example by
          // scrolling to the top. `target` keeps the event to the listeners of this tab.
          const { defaultPrevented } = navigation.emit({
            type: 'tabPress',
            target: key,
            canPreventDefault: true,
          });
          if (!focused && !defaultPrevented) navigation.navigate(name);
        };

        return (
          <TouchableOpacity
            key={key}
            ref={pressedInARow}
            accessibilityRole="tab"
            aria-selected={focused}
            // Beyond the screen's edge it would let a browser move the page.
            hitSlop={{ left: 10, right: index < state.routes.length - 1 ? 10 : 0 }}
            onPress={open}
            onLongPress={() => navigation.emit({ type: 'tabLongPress', target: key })}
            style={[styles.cell, cellStyle, focused && styles.focusedCell]}
          >
            <View>
              {TabIcon && <TabIcon size={20} color={color} />}
              {name === 'Chat' && unread !== 0 && (
                <View testID="unread" role="img" aria-label="Unread messages" style={styles.dot} />
              )}
            </View>
            <Label color={color}>{name}</Label>
          </TouchableOpacity>
        );
      })}
    </View>
  );
});
// `memo` is given an arrow function without a name, so React's tools would have none to show.
TabBar.displayName = 'TabBar';

/**
 * Every cell has a top border of 2, white like the bar, and the focused one only changes its
 * colour. A border added on focus would push the icon and label down by 2.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    width: '100%',
    backgroundColor: Palette.white,
    ...(os === 'android' ? { borderTopWidth: 1, borderTopColor: Palette.showWhite } : iosShadowStyle),
  },
  cell: { alignItems: 'center', gap: 4, paddingTop: 6, borderTopWidth: 2, borderTopColor: Palette.white },
  focusedCell: { borderTopColor: Palette.primaryGreen500 },
  dot: {
    position: 'absolute',
    left: 15,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: Palette.alertError500,
  },
});
