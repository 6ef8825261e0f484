// React may hand over any value as a property.
export type Props = Record<string, any>;

/** A view as React has made it. One that changes is made anew, with the same tag. */
export interface View {
  tag: number;
  name: string;
  props: Props;
  children: View[];
  /** What React knows it by when something happens to it. */
  handle: unknown;
}

/** A view on the screen. */
export interface ShownView extends View {
  parent?: ShownView;
  children: ShownView[];
  frame: Frame;
  /** Its corner on the screen. */
  x: number;
  y: number;
}

export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

export const textOf = ({ name, props, children }: View): string =>
  name === 'RCTRawText' ? String(props.text ?? '') : children.map(textOf).join('');

export const isModal = ({ name }: View) => name.includes('ModalHostView');
