import type { PropsWithChildren, Ref } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { CloseHeader } from '@/flows/headers/CloseHeader';
import { Palette } from '@/palette';
import { KeyboardScrollView } from '@/platform/keyboard';
import { Logo } from '@/ui/images/Logo';

interface AuthPageProps extends PropsWithChildren {
  /** Closes the screen, which then has no header of its own. */
  onClose?: () => void;
  scrollRef?: Ref<ScrollView>;
  testID?: string;
}

/** A page of sign-in or sign-up, with the logo at its top. */
export const AuthPage = ({ onClose, scrollRef, testID, children }: AuthPageProps) => (
  <View style={styles.page}>
    {onClose && <CloseHeader onClosePress={onClose} />}
    <KeyboardScrollView ref={scrollRef} testID={testID} contentContainerStyle={styles.content}>
      <Logo />
      {children}
    </KeyboardScrollView>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.white },
  content: { flexGrow: 1, width: '100%', maxWidth: 480, alignSelf: 'center', padding: 16, paddingBottom: 32 },
});
