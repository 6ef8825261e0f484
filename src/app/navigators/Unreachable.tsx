import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Palette } from '@/palette';
import { Button } from '@/ui/buttons/Button';
import { RegularP, SemiBoldM1 } from '@/ui/text/variants';

/** In the place of the whole app, when a signed-in person can't be recognised for want of an answer. */
export const Unreachable = ({ onRetry }: { onRetry: () => Promise<unknown> }) => {
  const [trying, setTrying] = useState(false);
  const tryAgain = async () => {
    setTrying(true);
    try {
      await onRetry();
    } catch {
      setTrying(false);
    }
  };
  return (
    <View role="alert" style={styles.page}>
      <SemiBoldM1 align="center">Something went wrong</SemiBoldM1>
      <RegularP align="center">We could not reach Fennock. Please check your connection.</RegularP>
      <Button title="Try again" loading={trying} onPress={() => void tryAgain()} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', gap: 16, padding: 24, backgroundColor: Palette.white },
});
