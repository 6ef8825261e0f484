/*
 * Lays out a full page with an icon, a centred title and text, and a row of actions under them.
 * Its callers here are the screens for a sent e-mail and a changed password, which hand their
 * buttons in as children. The message scrolls while the actions stay outside the scroll view, so a
 * long text can't push the buttons off the page.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CloseHeader } from '@/flows/headers/CloseHeader';
import { Palette } from '@/palette';
import { PageTitle } from '@/ui/text/PageTitle';
import { RegularP } from '@/ui/text/variants';

interface AuthNoticeProps {
  icon: ReactNode;
  title: string;
  text: string;
  /**
   * Left out, the page has no close header at all, so the children must offer the way on.
   */
  onClose?: () => void;
  /** The actions at the bottom. */
  children: ReactNode;
}

/** A page that says what has happened and what comes next. */
export const AuthNotice = ({ icon, title, text, onClose, children }: AuthNoticeProps) => {
  // The top inset pads the whole page, the bottom one only the actions, on top of their own 16: an
  // inset of 34 gives 50.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      {onClose && <CloseHeader onClosePress={onClose} />}
      <ScrollView contentContainerStyle={styles.content}>
        {icon}
        <PageTitle align="center">{title}</PageTitle>
        <RegularP align="center">{text}</RegularP>
      </ScrollView>
      <View style={[styles.actions, { paddingBottom: 16 + bottom }]}>{children}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.white },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 16 },
  actions: { gap: 16, width: '100%', maxWidth: 480, alignSelf: 'center', paddingHorizontal: 16 },
});
