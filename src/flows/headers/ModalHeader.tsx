import type { StackHeaderProps } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Palette } from '@/palette';
import { os } from '@/platform/os';
import { CloseOutlineButton } from '@/ui/buttons/CloseOutlineButton';
import { Text } from '@/ui/text/Text';
import { leaveScreen, titleOf } from './TitleHeader';

interface ModalHeaderProps extends StackHeaderProps {
  title?: string;
  headerRight?: ReactNode;
}

/** The header of screens that open as a card over the one below; it looks like a bottom sheet's. */
export const ModalHeader = (props: ModalHeaderProps) => {
  const leave = () => leaveScreen(props);
  return (
    <View style={styles.bar}>
      <View style={styles.side}>
        <CloseOutlineButton iconSize={20} onPress={leave} />
      </View>
      <View style={styles.middle}>
        {/* The cross does the same; a second button of that name would only be in a screen reader's way. */}
        <Pressable aria-hidden tabIndex={-1} hitSlop={10} onPress={leave} style={styles.dash} />
        <Text role="heading" family="Regular" size="s1" align="center">
          {titleOf(props)}
        </Text>
      </View>
      <View style={styles.side}>{props.headerRight}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingTop: 8,
    paddingBottom: 12,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: Palette.white,
    zIndex: 2,
    ...(os === 'android'
      ? { borderBottomWidth: 2, borderBottomColor: Palette.fogGray }
      : { shadowColor: '#000', shadowOffset: { width: 0, height: 2 }, shadowOpacity: 0.1, shadowRadius: 10 }),
  },
  side: { flex: 1, alignItems: 'flex-start' },
  middle: { flex: 5, alignItems: 'center' },
  dash: { width: 40, height: 4, marginBottom: 8, borderRadius: 10, backgroundColor: '#c4c4c4' },
});
