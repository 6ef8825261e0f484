/*
 * Puts its children into a dashed text inside a button, with an edit icon after them if asked for.
 * The pressing is only passed on; what changes is up to the owner.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Row } from '../layout/Row';
import { DashedText } from '../marks/DashedText';
import { type ColorName, colorOf } from '../styles/colors';

interface TouchableDashTextProps {
  children: ReactNode;
  onPress: () => void;
  showEditIcon?: boolean;
  /**
   * Colours the icon alone; the dashes keep their own colour.
   */
  editColor?: ColorName;
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
}

/** A text that can be changed by pressing it. */
export const TouchableDashText = ({
  children,
  onPress,
  showEditIcon,
  editColor = 'softGray',
  style,
  disabled = false,
}: TouchableDashTextProps) => {
  // The children come back bare: without the button, the dashes and the icon, and without `style`,
  // so a margin given there goes too.
  if (disabled) return children;
  return (
    <TouchableOpacity accessibilityRole="button" hitSlop={10} onPress={onPress} style={style}>
      <DashedText dashColor="lightGray" style={styles.line}>
        <Row>
          {children}
          {showEditIcon && (
            <View style={styles.icon}>
              <Icons.EditIcon size={16} color={colorOf(editColor)} />
            </View>
          )}
        </Row>
      </DashedText>
    </TouchableOpacity>
  );
};

/**
 * `flex-start` keeps the line from stretching across its parent.
 */
const styles = StyleSheet.create({
  line: { alignSelf: 'flex-start' },
  icon: { marginLeft: 8 },
});
