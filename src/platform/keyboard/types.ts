import type { ComponentType, ReactNode, Ref } from 'react';
import type { ScrollView, ScrollViewProps, ViewProps } from 'react-native';

/** Stands around the whole app and watches the keyboard. */
export type KeyboardProviderType = ComponentType<{ children: ReactNode }>;

/** A view down to the screen's bottom edge, which keeps its content above the keyboard. */
export type AboveKeyboardType = ComponentType<ViewProps>;

/**
 * The body of a screen with text fields: it scrolls the one in use above the keyboard, and stays there after it. Its
 * buttons take a press while the keyboard is up.
 */
export type KeyboardScrollViewType = ComponentType<ScrollViewProps & { ref?: Ref<ScrollView> }>;
