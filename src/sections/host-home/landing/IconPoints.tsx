/*
 * Draws a list of points in one of two forms, chosen for each point by whether it has a text.
 */
import { StyleSheet, View } from 'react-native';
import type { Icon } from '@/icons/standardIcon';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { MediumP, RegularP, SemiBoldP } from '@/ui/text/variants';

export interface Point {
  icon: Icon;
  /**
   * Serves as the React key too, so titles must differ within one list.
   */
  title: string;
  /**
   * With a text, the icon is 32 wide and sits at the top beside title and text. Without one, or
   * with an empty one, the icon is 24 and centred beside the title alone.
   */
  text?: string;
}

/** Reasons and promises, each beside its icon. */
export const IconPoints = ({ points }: { points: readonly Point[] }) => (
  <View style={styles.points}>
    {points.map(({ icon: PointIcon, title, text }) => (
      <Row key={title} self="stretch" items={text ? 'flex-start' : 'center'} style={styles.point}>
        <PointIcon size={text ? 32 : 24} color={Palette.primaryGreen500} />
        {text ? (
          <View style={styles.texts}>
            <SemiBoldP>{title}</SemiBoldP>
            <RegularP>{text}</RegularP>
          </View>
        ) : (
          <MediumP flex={1}>{title}</MediumP>
        )}
      </Row>
    ))}
  </View>
);

const styles = StyleSheet.create({
  points: { gap: 24 },
  point: { gap: 16 },
  texts: { flex: 1, gap: 4 },
});
