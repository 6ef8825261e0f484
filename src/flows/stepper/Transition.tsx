/*
 * Animates the change from one step to the next by drawing both for a while, each in its own
 * `Slide`. `Transition` compares the incoming children with those it shows, moves the old step to
 * `leaving` when the key differs, and drops it once the new one has arrived.
 */
import { type PropsWithChildren, type ReactNode, useCallback, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Palette } from '@/palette';
import { os } from '@/platform/os';
import { useReducedMotion } from '@/platform/reduced-motion';
import { useWaitAfter } from '../navigation/useWaitAfter';

interface SlideProps extends PropsWithChildren {
  /** Where it stands when it first appears. */
  from: number;
  to: number;
  above: boolean;
  /**
   * Has to keep its identity between renders, since a new function would restart the slide.
   */
  onArrive?: () => void;
}

const Slide = ({ from, to, above, onArrive, children }: SlideProps) => {
  // Created once, so a later `from` is ignored. A step that starts to leave keeps its key and
  // slides on from where it stands.
  const [offset] = useState(() => new Animated.Value(from));
  const duration = useReducedMotion() ? 0 : 300;
  useEffect(() => {
    const slide = Animated.timing(offset, {
      toValue: to,
      duration,
      easing: Easing.ease,
      useNativeDriver: os !== 'web',
    });
    // `finished` is false for a slide that was stopped, so an interrupted arrival doesn't remove
    // the leaving step.
    slide.start(({ finished }) => finished && onArrive?.());
    return () => slide.stop();
  }, [offset, to, duration, onArrive]);

  return (
    <Animated.View style={[styles.step, { zIndex: above ? 1 : 0, transform: [{ translateX: offset }] }]}>
      {children}
    </Animated.View>
  );
};

interface Drawn {
  key: string;
  index: number;
  children: ReactNode;
}

interface TransitionProps extends PropsWithChildren {
  id?: string;
  index: number;
}

/** Slides a step in when it takes the place of another one, which stays drawn until it has left. */
export const Transition = ({ id, index, children }: TransitionProps) => {
  const { width } = useWindowDimensions();
  // Without an id the index is the key. Two steps with the same key would count as one, and swap
  // without a slide.
  const drawing: Drawn = { key: id ?? String(index), index, children };
  const [{ shown, leaving, forward }, setMove] = useState<{
    shown: Drawn;
    leaving?: Drawn;
    forward: boolean;
  }>({
    shown: drawing,
    forward: true,
  });
  useWaitAfter(drawing.key);
  const forgetLeaving = useCallback(
    () => setMove((move) => (move.leaving ? { ...move, leaving: undefined } : move)),
    [],
  );

  // Sets state during rendering, so React draws again at once with the new step. It then finds the
  // same children and stops. With an unchanged key only the content is replaced, and a running
  // slide goes on.
  if (children !== shown.children) {
    setMove(
      drawing.key === shown.key
        ? { shown: drawing, leaving, forward }
        : { shown: drawing, leaving: shown, forward: index >= shown.index },
    );
  }

  // At a width of 390 these are -130 and 390. Going forward, the new step comes from 390 over the
  // old one, which drifts to -130; going back, the old one leaves to 390 on top.
  const [before, after] = [-width / 3, width];
  const [entrance, exit] = forward ? [after, before] : [before, after];
  return (
    <View style={styles.steps}>
      {leaving && (
        <Slide key={leaving.key} from={0} to={exit} above={!forward}>
          {leaving.children}
        </Slide>
      )}
      <Slide key={shown.key} from={leaving ? entrance : 0} to={0} above={forward} onArrive={forgetLeaving}>
        {shown.children}
      </Slide>
    </View>
  );
};

const styles = StyleSheet.create({
  steps: { flex: 1, overflow: 'hidden' },
  step: { ...StyleSheet.absoluteFill, backgroundColor: Palette.white },
});
