import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type StyleProp, TouchableOpacity, type View, type ViewStyle } from 'react-native';
import { findPlace, FloatingMenu, type MenuPlace } from './FloatingMenu';

interface PopupMenuProps {
  /** Drawn inside the button that opens the menu. */
  anchor: ReactNode;
  'aria-label'?: string;
  /** Of that button. */
  style?: StyleProp<ViewStyle>;
  /** Of the menu. */
  width: number;
  /** Runs once after each hide, for what must not open over the menu. */
  onModalHide?: () => void;
  children: (close: () => void) => ReactNode;
}

/** A button with a small menu beside it. */
export const PopupMenu = ({
  anchor,
  'aria-label': name,
  style,
  width,
  onModalHide,
  children,
}: PopupMenuProps) => {
  const button = useRef<View>(null);
  const [place, setPlace] = useState<MenuPlace>();
  const close = () => setPlace(undefined);

  const hide = useEffectEvent(() => onModalHide?.());
  useEffect(() => (place ? () => hide() : undefined), [place]);

  return (
    <>
      <TouchableOpacity
        ref={button}
        accessibilityRole="button"
        aria-label={name}
        aria-expanded={!!place}
        hitSlop={10}
        onPress={() => findPlace(button.current, width, setPlace)}
        // A row would stretch it, and the menu would stand away from what it shows.
        style={[{ alignSelf: 'flex-start' }, style]}
      >
        {anchor}
      </TouchableOpacity>
      {place && (
        <FloatingMenu place={place} width={width} aria-label={name} onClose={close}>
          {children(close)}
        </FloatingMenu>
      )}
    </>
  );
};
