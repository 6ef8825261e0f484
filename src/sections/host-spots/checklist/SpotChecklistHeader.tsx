/*
 * Draws the header of the checklist, with the progress both as a percentage and as a bar. The
 * number of finished steps arrives in the route param index, which the screen sets, and the header
 * fades with the transition of the stack.
 */
import type { StackHeaderProps } from '@react-navigation/stack';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { SpotEditParams } from '@/app/routes/spotEdit';
import { Palette } from '@/palette';
import { BackButton } from '@/ui/buttons/BackButton';
import { ChecklistProgressBar } from '@/ui/feedback/ChecklistProgressBar';
import { Row } from '@/ui/layout/Row';
import { SemiBoldP, MediumS1 } from '@/ui/text/variants';

const STEPS = 4;

/** Back, the title, and how far the checklist is. */
export const SpotChecklistHeader = ({ navigation, route, progress: { current, next } }: StackHeaderProps) => {
  const { top } = useSafeAreaInsets();
  // Until the screen has set the param it counts as 0, which reads (0 + 1) / 4 = 25%; an index of
  // 2 reads 75%.
  const { index = 0 } = route.params as SpotEditParams['SpotChecklist'];
  // current goes from 0 to 1 as this screen comes in, next from 0 to 1 as another covers it. The
  // sum is thus 1 when settled, the only point of full opacity, and 2 when covered. With no screen
  // above, next is missing.
  const opacity = (next ? Animated.add(current, next) : current).interpolate({
    inputRange: [0, 1, 2],
    outputRange: [0, 1, 0],
  });
  return (
    <Animated.View style={[styles.bar, { paddingTop: 16 + top, opacity }]}>
      <Row self="stretch">
        <View style={styles.side}>
          <BackButton onPress={navigation.goBack} />
        </View>
        <MediumS1 role="heading" align="center" style={styles.title}>
          Get more visibility
        </MediumS1>
        <View style={[styles.side, styles.end]}>
          <SemiBoldP color="primaryGreen500">{Math.floor(((index + 1) / STEPS) * 100)}%</SemiBoldP>
        </View>
      </Row>
      <ChecklistProgressBar count={index} totalCount={STEPS} />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  bar: { gap: 16, paddingLeft: 12, paddingRight: 16, paddingBottom: 16, backgroundColor: Palette.white },
  side: { flex: 1, alignItems: 'flex-start' },
  title: { flexShrink: 1 },
  end: { alignItems: 'flex-end' },
});
