/*
 * Draws one pressable settings row: an optional icon, the title, and a mark at the end that tells
 * where it leads.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import type { ColorName } from '@/ui/styles/colors';
import { MediumP } from '@/ui/text/variants';

/**
 * `title` and `onPress` are enough for a plain row, which gets a chevron and the 'darkGray' title;
 * `isExternal` changes the mark but doesn't open anything itself.
 */
interface MenuItemProps {
  title: string;
  onPress: () => void;
  /** An icon. */
  children?: ReactNode;
  /** Leads out of the app. */
  isExternal?: boolean;
  titleColor?: ColorName;
}

export const MenuItem = ({
  title,
  onPress,
  children,
  isExternal = false,
  titleColor = 'darkGray',
}: MenuItemProps) => (
  <Row self="stretch" onPress={onPress} style={styles.row}>
    {children}
    <MediumP flex={1} color={titleColor}>
      {title}
    </MediumP>
    {isExternal ? <Icons.ExternalLinkIcon /> : <Icons.ChevronRightIcon color={Palette.lightGray} />}
  </Row>
);

const styles = StyleSheet.create({ row: { gap: 16, paddingVertical: 16 } });
