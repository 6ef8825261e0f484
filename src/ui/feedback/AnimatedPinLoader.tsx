/*
 * Shows a waiting screen with a back button, a bouncing pin and a caption that changes with time.
 * The captions follow a clock of their own and not the progress of the search. The owner decides
 * how long the screen stays.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Palette } from '@/palette';
import { SemiBoldM1 } from '../text/variants';
import { BackButton } from '../buttons/BackButton';
import { BouncingPin } from './BouncingPin';

const CAPTIONS = ['Finding spots in your area...', 'Checking what’s available...', 'Almost ready...'];
const CAPTION_TIME = 800;

/** Fills the screen while spots are searched for. */
export const AnimatedPinLoader = ({ onBackPress }: { onBackPress: () => void }) => {
  const [caption, setCaption] = useState(0);

  useEffect(() => {
    // Each number is both the index of a caption and its multiple of the delay: caption 1 comes
    // after 800 ms, caption 2 after 1600 ms. There is no further timer, so the last one stays.
    const timers = [1, 2].map((next) => setTimeout(() => setCaption(next), next * CAPTION_TIME));
    // A search may end sooner, and then the timers left must not set state on a screen that is
    // gone.
    return () => timers.forEach(clearTimeout);
  }, []);

  return (
    <View style={styles.screen}>
      <LinearGradient colors={[Palette.primaryGreen100, Palette.white]} style={styles.header}>
        <BackButton color={Palette.darkGray} onPress={onBackPress} />
      </LinearGradient>
      <View aria-live="polite" style={styles.waiting}>
        <BouncingPin />
        <SemiBoldM1 align="center">{CAPTIONS[caption]}</SemiBoldM1>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, paddingBottom: 32, backgroundColor: Palette.white },
  header: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    height: 174,
    paddingTop: 60,
    paddingHorizontal: 16,
  },
  waiting: { alignItems: 'center', marginTop: 100 },
});
