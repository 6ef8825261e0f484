import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { CARD_BOTTOM, CARD_MARGINS } from '@/data/rules/measures';
import { CloseOutlineButton } from '@/ui/buttons/CloseOutlineButton';
import { Row } from '@/ui/layout/Row';
import { type ColorName, colorOf } from '@/ui/styles/colors';
import { RegularP, SemiBoldM2 } from '@/ui/text/variants';

interface HostCardProps {
  fill: ColorName;
  title: string;
  titleColor?: ColorName;
  Title?: typeof SemiBoldM2;
  icon?: ReactNode;
  text?: ReactNode;
  /** Stands below everything else. Then the card itself can't be pressed. */
  button?: ReactNode;
  onPress?: () => void;
  /** The host may send the card away for good. */
  onClosePress?: () => void;
  /** Between the title and the text. */
  children?: ReactNode;
}

/** What the cards of the host's carousel have in common. */
export const HostCard = ({
  fill,
  title,
  titleColor,
  Title = SemiBoldM2,
  icon,
  text,
  button,
  onPress,
  onClosePress,
  children,
}: HostCardProps) => {
  const content = (
    <>
      <Row self="stretch" style={styles.title}>
        {icon}
        <Title flex={1} color={titleColor} onPress={onPress} style={onClosePress && styles.besideClose}>
          {title}
        </Title>
      </Row>
      {children}
      {typeof text === 'string' ? <RegularP>{text}</RegularP> : text}
    </>
  );
  return (
    <View style={[styles.card, { backgroundColor: colorOf(fill) }]}>
      {onPress ? (
        // Screen readers and the keyboard go to its title, which does the same: there may be a button inside.
        <TouchableOpacity accessible={false} focusable={false} onPress={onPress} style={styles.content}>
          {content}
        </TouchableOpacity>
      ) : (
        <View style={[styles.content, styles.aboveButton]}>{content}</View>
      )}
      {button && <View style={styles.button}>{button}</View>}
      {onClosePress && (
        <CloseOutlineButton aria-label={`Close "${title}"`} onPress={onClosePress} style={styles.close} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    // The page below must not move with each card.
    minHeight: 192,
    marginHorizontal: CARD_MARGINS,
    marginBottom: CARD_BOTTOM,
    borderRadius: 16,
  },
  content: { flexGrow: 1, gap: 16, padding: 16 },
  aboveButton: { paddingBottom: 0 },
  title: { gap: 12 },
  besideClose: { marginRight: 24 },
  button: { padding: 16 },
  close: { position: 'absolute', top: 16, right: 16 },
});
