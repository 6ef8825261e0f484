import type { ReactNode } from 'react';
import { Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Palette } from '@/palette';
import { CommonModalHeader } from './header/CommonModalHeader';
import { ModalHeaderStyle } from './ModalHeaderStyle';
import { ModalLayer, type ModalLayerProps } from './layer/ModalLayer';
import { SheetScrollView } from './layer/SheetScrollView';
import { findSlot, slot } from './slots';

export const ModalHeader = slot('ModalHeader');
export const ModalBody = slot('ModalBody');
export const ModalFooter = slot('ModalFooter');
export const ModalFooterOutside = slot('ModalFooterOutside');
/** Replaces the scrolling body whole. */
export const CustomModalBody = slot('CustomModalBody');

/** What the owner of a dialog says to it. */
export interface SheetProps {
  present: boolean;
  onClose: () => void;
}

export interface CommonModalProps extends Omit<ModalLayerProps, 'onBackPress' | 'style'> {
  headerType?: ModalHeaderStyle;
  /** What the sheet was told to do is under way. Nothing closes it: who left would not learn what became of it. */
  busy?: boolean;
  rightButton?: ReactNode;
  scrollEnabled?: boolean;
  extraScrollHeight?: number;
  /** Of the layer that holds the sheet. */
  modalStyle?: StyleProp<ViewStyle>;
  /** Of the white sheet, which goes on behind the phone's home bar. With a `borderRadius` it is a card above it. */
  bodyStyle?: StyleProp<ViewStyle>;
  /** Of the box around the scrolling body. */
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * The bottom sheet of nearly every dialog. Its content comes in the slots above; other children aren't drawn. It
 * never hides itself: its owner ends `present`.
 */
export const CommonModal = ({
  onClose,
  busy = false,
  headerType = ModalHeaderStyle.Dash,
  title,
  rightButton,
  scrollEnabled,
  extraScrollHeight,
  modalStyle,
  bodyStyle,
  containerStyle,
  children,
  ...layer
}: CommonModalProps) => {
  const { top, bottom } = useSafeAreaInsets();
  const clearOfHomeBar = { paddingBottom: bottom };
  const isCard = !!StyleSheet.flatten(bodyStyle)?.borderRadius;
  const close = () => {
    if (!busy) onClose();
  };
  const closeModal = () => {
    Keyboard.dismiss();
    close();
  };

  return (
    <ModalLayer
      {...layer}
      title={title}
      onClose={closeModal}
      onBackPress={close}
      style={[isCard && clearOfHomeBar, modalStyle, { marginTop: top ? top / 3 : 8 }]}
    >
      <View style={[styles.sheet, !isCard && clearOfHomeBar, bodyStyle]}>
        {findSlot(children, ModalHeader) ?? (
          <CommonModalHeader
            type={headerType}
            closeModal={closeModal}
            title={title}
            rightButton={rightButton}
          />
        )}
        {findSlot(children, CustomModalBody) ?? (
          <View style={[styles.container, containerStyle]}>
            <SheetScrollView scrollEnabled={scrollEnabled} extraScrollHeight={extraScrollHeight}>
              {findSlot(children, ModalBody)}
            </SheetScrollView>
          </View>
        )}
        {findSlot(children, ModalFooter)}
      </View>
      {findSlot(children, ModalFooterOutside)}
    </ModalLayer>
  );
};

const styles = StyleSheet.create({
  sheet: {
    flexShrink: 1,
    backgroundColor: Palette.white,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
  },
  container: { flexShrink: 1, padding: 16 },
});
