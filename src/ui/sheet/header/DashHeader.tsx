/*
 * Lays out a sheet's top as three columns: a cross, the dash above the title, and room for a
 * button. The outer columns are equally wide and the right one is drawn even when empty, which
 * keeps the title in the middle. Cross and dash both call `closeModal`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Palette } from '@/palette';
import { CloseOutlineButton } from '../../buttons/CloseOutlineButton';
import { RegularS1 } from '../../text/variants';

export interface SheetHeaderProps {
  closeModal: () => void;
  title?: string;
}

/**
 * With a `titleShare` of 5 the columns divide 1 : 5 : 1, so the title gets 5/7 of the width inside
 * the padding.
 */
export interface DashHeaderProps extends SheetHeaderProps {
  rightButton?: ReactNode;
  /** The title's share of the width; the places beside it have one each. */
  titleShare: number;
  /**
   * Applied after the header's own style, so it can override any part of it.
   */
  style: StyleProp<ViewStyle>;
}

/** A sheet's top with a dash to grab it by. */
export const DashHeader = ({ closeModal, title, rightButton, titleShare, style }: DashHeaderProps) => (
  <View style={[styles.header, style]}>
    <View style={styles.side}>
      <CloseOutlineButton iconSize={20} onPress={closeModal} />
    </View>
    <View style={[styles.middle, { flex: titleShare }]}>
      {/* The cross says what the dash does. */}
      <TouchableOpacity aria-hidden focusable={false} hitSlop={10} onPress={closeModal} style={styles.dash} />
      <RegularS1 align="center" role="heading">
        {title}
      </RegularS1>
    </View>
    <View style={[styles.side, styles.right]}>{rightButton}</View>
  </View>
);

/**
 * The dash is only 40 by 4, so its `hitSlop` of 10 on each side widens the area for a finger to 60
 * by 24.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    zIndex: 2,
    paddingTop: 8,
    paddingBottom: 12,
    paddingHorizontal: 16,
    backgroundColor: Palette.white,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
  },
  side: { flex: 1, alignItems: 'flex-start' },
  middle: { alignItems: 'center' },
  right: { alignItems: 'flex-end' },
  dash: { width: 40, height: 4, marginBottom: 8, borderRadius: 10, backgroundColor: '#c4c4c4' },
});
