import { Children, type FC, Fragment, isValidElement, type PropsWithChildren, type ReactNode } from 'react';

type Slot = FC<PropsWithChildren>;

/** Marks content for a place of the component around it, which finds it with `findSlot`. */
export const slot = (displayName: string): Slot => {
  const Marker: Slot = ({ children }) => children;
  Marker.displayName = displayName;
  return Marker;
};

/** The element that marks content for that place, itself ready to be drawn; undefined when there is none. */
export const findSlot = (children: ReactNode, marker: Slot): ReactNode => {
  for (const child of Children.toArray(children)) {
    if (!isValidElement<PropsWithChildren>(child)) continue;
    if (child.type === marker) return child;
    const inFragment = child.type === Fragment && findSlot(child.props.children, marker);
    if (inFragment) return inFragment;
  }
  return undefined;
};
