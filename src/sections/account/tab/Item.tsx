/*
 * Draws one pressable menu row with an optional icon, a title and a chevron. The title takes up
 * the free width, which pushes the chevron to the right end.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { MediumP } from '@/ui/text/variants';

interface ItemProps extends PropsWithChildren {
  title: string;
  onPress: () => void;
  /**
   * For a row without an icon: its title starts at 0, not 12 further in.
   */
  withoutMargin?: boolean;
}

/** A row of the account's menu; its icon is its child. */
export const Item = ({ title, onPress, withoutMargin = false, children }: ItemProps) => (
  <Row self="stretch" onPress={onPress} style={styles.row}>
    {children}
    <MediumP flex={1} margin={{ left: withoutMargin ? 0 : 12 }}>
      {title}
    </MediumP>
    <Icons.ChevronRightIcon size={24} color={Palette.lightGray} />
  </Row>
);

const styles = StyleSheet.create({
  row: { paddingTop: 16, paddingBottom: 15 },
});
