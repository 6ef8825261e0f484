/*
 * Shows a header that opens and closes the content under it. The section keeps its own open state,
 * which presses flip, while a change of `expanded` from the parent overrides it. Closed content is
 * not rendered at all, so it loses its state.
 */
import { type ReactNode, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Divider } from './Divider';
import { RegularS1, SemiBoldM2, SemiBoldP } from '@/ui/text/variants';

interface ColapseableProps {
  title: string;
  subtitle?: string;
  /** Opens or closes the section whenever it changes. */
  expanded?: boolean;
  /** For a section that is a part of the page, with a line under it. */
  largeTitle?: boolean;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  onLayout?: ViewProps['onLayout'];
}

export const Colapseable = ({
  title,
  subtitle,
  expanded = false,
  largeTitle = false,
  children,
  style,
  onLayout,
}: ColapseableProps) => {
  const [open, setOpen] = useState(expanded);
  // The `expanded` last acted on, kept apart from `open` so that a press is not undone by the next
  // render.
  const [asked, setAsked] = useState(expanded);
  // Setting state while rendering makes React render again at once, without showing the old state;
  // the condition ends the loop. If a user closes a section with `expanded` true, it stays closed
  // until the prop goes to false and back to true.
  if (asked !== expanded) {
    setAsked(expanded);
    setOpen(expanded);
  }

  const Title = largeTitle ? SemiBoldM2 : SemiBoldP;
  const Chevron = open ? Icons.ChevronDownIcon : Icons.ChevronRightIcon;
  return (
    <View onLayout={onLayout} style={[styles.section, style]}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={open}
        hitSlop={16}
        onPress={() => setOpen(!open)}
        style={styles.header}
      >
        <View style={styles.titles}>
          <Title>{title}</Title>
          {!!subtitle && <RegularS1>{subtitle}</RegularS1>}
        </View>
        <Chevron color={largeTitle ? Palette.softGray : Palette.deepGray} />
      </TouchableOpacity>
      {open && children}
      {largeTitle && <Divider margin={{ top: 32 }} />}
    </View>
  );
};

const styles = StyleSheet.create({
  section: { paddingTop: 32 },
  header: { flexDirection: 'row', alignItems: 'center' },
  titles: { flex: 1 },
});
