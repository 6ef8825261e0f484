import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Row } from '../layout/Row';
import { SemiBoldP } from '../text/variants';

interface ButtonWithIconProps {
  title: string;
  onPress: () => void;
  icon: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A button whose fill the caller's style gives. The empty space at the right keeps the title in the middle. */
export const ButtonWithIcon = ({ title, onPress, icon, style }: ButtonWithIconProps) => (
  <Row self="stretch" onPress={onPress} style={[styles.button, style]}>
    <View style={styles.side}>{icon}</View>
    <SemiBoldP color="white" align="center" style={styles.title}>
      {title}
    </SemiBoldP>
    <View style={styles.side} />
  </Row>
);

const styles = StyleSheet.create({
  button: { height: 48, borderRadius: 6, paddingLeft: 16 },
  side: { flex: 1 },
  title: { flex: 5 },
});
