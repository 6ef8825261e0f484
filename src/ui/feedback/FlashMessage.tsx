import { useEffect, useEffectEvent } from 'react';
import { AccessibilityInfo, StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated, { SlideInDown, SlideInUp } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icons } from '@/icons/Icons';
import type { Icon } from '@/icons/standardIcon';
import { Palette } from '@/palette';
import { BottomEdge, Overlay } from '../sheet/layer/Overlay';
import { RegularP, SemiBoldP } from '../text/variants';

export interface FlashMessageProps {
  type: keyof typeof TYPES;
  present: boolean;
  title?: string | null;
  description?: string | null;
  /** By a tap or by the timer; the owner then ends `present`. */
  onClose: () => void;
  autoClose?: boolean;
  msTimer?: number;
  /** Of the app, not of one screen: it shows above an open sheet too. */
  global?: boolean;
  /** Below the header, for one that speaks of what stands at the bottom edge. */
  atTop?: boolean;
}

interface Look {
  fill: string;
  Icon: Icon;
  /** In the place of a missing one. */
  title: string;
  raised?: number;
}

const TYPES: Record<'generic' | 'error' | 'success' | 'checkout', Look> = {
  generic: { fill: Palette.deepGray, Icon: Icons.InfoCircleIcon, title: 'Message' },
  error: { fill: Palette.alertError500, Icon: Icons.WarningTriangleOutlineIcon, title: 'Error' },
  success: { fill: Palette.alertSuccess500, Icon: Icons.CheckmarkOutlineIcon, title: 'Success' },
  // Above the button that was pressed, or a second press would close it unread.
  checkout: { fill: Palette.darkGray, Icon: Icons.InfoCircleIcon, title: '', raised: 80 },
};

const HEADER = 56;

/** A message at the bottom edge of the screen, which goes by itself after a while. */
export const FlashMessage = ({
  type,
  present,
  title,
  description,
  onClose,
  autoClose = true,
  msTimer = 3000,
  global,
  atTop,
}: FlashMessageProps) => {
  const { fill, Icon, title: ownTitle, raised = 0 } = TYPES[type];
  const heading = title || ownTitle;
  const { top, bottom } = useSafeAreaInsets();

  const close = useEffectEvent(() => onClose());
  const startTimer = useEffectEvent(() => (autoClose ? setTimeout(() => close(), msTimer) : undefined));
  // A message that takes the place of another one keeps its timer.
  useEffect(() => {
    if (!present) return;
    const timer = startTimer();
    return () => clearTimeout(timer);
  }, [present]);

  // A browser reads an alert out by itself.
  useEffect(() => {
    if (present)
      AccessibilityInfo.announceForAccessibility([heading, description].filter(Boolean).join('. '));
  }, [present, heading, description]);

  if (!present) return null;
  const Place = global ? Overlay : BottomEdge;
  return (
    <Place>
      <Animated.View
        role="alert"
        entering={(atTop ? SlideInUp : SlideInDown).duration(300)}
        style={atTop ? { marginTop: HEADER + top, marginBottom: 'auto' } : { marginBottom: raised + bottom }}
      >
        <TouchableOpacity
          accessibilityRole="button"
          activeOpacity={0.8}
          onPress={onClose}
          style={[styles.card, { backgroundColor: fill }]}
        >
          <Icon size={24} color={Palette.white} />
          <View style={styles.texts}>
            <SemiBoldP color="white">{heading}</SemiBoldP>
            {!!description && (
              <RegularP color="white" margin={{ top: 8 }}>
                {description}
              </RegularP>
            )}
          </View>
          <Icons.CloseOutlineIcon size={16} color={Palette.white} />
        </TouchableOpacity>
      </Animated.View>
    </Place>
  );
};

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'flex-start', margin: 8, padding: 16, borderRadius: 8 },
  texts: { flex: 1, marginLeft: 16 },
});
