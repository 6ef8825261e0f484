import type { ComponentType } from 'react';
import type { ViewProps } from 'react-native';

/** A view in which gestures are heard. Every window of the phone's has one around all that it shows. */
export type GestureRootType = ComponentType<ViewProps>;
